import { useState } from 'react';
import { useStore } from 'zustand';

import { FilePicker, PickerType } from '@/components/FilePicker/FilePicker';
import { uploaded, useUpload } from '@/components/FilePicker/uploads';
import { Toast } from '@/components/Toast/Toast';
import type { PickedFile } from '@/device/pickers';
import { postAmUserUpdateHeadImgUrlUserId } from '@/services/permissioncenter/amUser';
import { getUserId } from '@/store/getUserId';
import { userStore } from '@/store/userStore';
import { useSubmit } from '@/utils/useSubmit';

/**
 * Lets the signed-in user pick a new picture, which is shown at once. One that couldn't be uploaded
 * is tried again by the next tap; one that the platform refuses makes way for the old one.
 */
export function useChangeAvatar() {
  const headImgUrl = useStore(userStore, ({ userInfo }) => userInfo.headImgUrl);
  const [picked, setPicked] = useState<PickedFile | null>(null);
  const { state, retry } = useUpload(picked ?? {});

  const save = useSubmit(async (file: PickedFile) => {
    setPicked(file);
    const [{ url }] = await uploaded([file]);
    await saveAvatar(url).finally(() => setPicked(null));
    Toast.success('修改头像成功');
  });
  const { handlePickerSelect } = FilePicker({ onPick: ([file]) => save(file) });
  return {
    url: picked?.uri ?? headImgUrl,
    state: save.isRunning ? 'running' : state,
    change: () => {
      if (state !== 'failed' || !picked) return handlePickerSelect([PickerType.ALBUM]);
      retry();
      return save(picked);
    },
  } as const;
}

async function saveAvatar(headImgUrl: string): Promise<void> {
  await postAmUserUpdateHeadImgUrlUserId({ userId: await getUserId(), headImgUrl });
  userStore.setState(({ userInfo, baseInfo }) => ({
    userInfo: { ...userInfo, headImgUrl },
    baseInfo: { ...baseInfo, headImgUrl },
  }));
}
