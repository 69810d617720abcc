import { useState } from 'react';
import { useStore } from 'zustand';

import { FilePicker, PickerType } from '@/components/FilePicker/FilePicker';
import { uploaded } from '@/components/FilePicker/uploads';
import { Toast } from '@/components/Toast/Toast';
import type { PickedFile } from '@/device/pickers';
import { postAmUserUpdateHeadImgUrlUserId } from '@/services/permissioncenter/amUser';
import { getUserId } from '@/store/getUserId';
import { userStore } from '@/store/userStore';
import { useSubmit } from '@/utils/useSubmit';

/**
 * Lets the signed-in user pick a new picture, which is shown at once. It makes way for the old one if it
 * can't be uploaded or the platform refuses it.
 */
export function useChangeAvatar() {
  const headImgUrl = useStore(userStore, ({ userInfo }) => userInfo.headImgUrl);
  const [picked, setPicked] = useState<PickedFile | null>(null);

  const save = useSubmit(async (file: PickedFile) => {
    setPicked(file);
    await saveAvatar(file).finally(() => setPicked(null));
    Toast.success('修改头像成功');
  });
  const { handlePickerSelect } = FilePicker({ onPick: ([file]) => save(file) });
  return {
    url: picked?.uri ?? headImgUrl,
    state: save.isRunning ? 'running' : 'done',
    change: () => handlePickerSelect([PickerType.ALBUM]),
  } as const;
}

async function saveAvatar(file: PickedFile): Promise<void> {
  const [{ url: headImgUrl }] = await uploaded([file]);
  await postAmUserUpdateHeadImgUrlUserId({ userId: await getUserId(), headImgUrl });
  userStore.setState(({ userInfo, baseInfo }) => ({
    userInfo: { ...userInfo, headImgUrl },
    baseInfo: { ...baseInfo, headImgUrl },
  }));
}
