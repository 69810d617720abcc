import { FilePicker, PickerType } from '@/components/FilePicker/FilePicker';
import { Toast } from '@/components/Toast/Toast';
import { postAmUserUpdateHeadImgUrlUserId } from '@/services/permissioncenter/amUser';
import { userStore } from '@/store/userStore';
import { useSubmit } from '@/utils/useSubmit';

import { getUserId } from './getUserId';

/** Lets the signed-in user pick a new picture. It is shown once the platform has taken it. */
export function useChangeAvatar(): () => Promise<void> {
  const save = useSubmit(async (headImgUrl: string) => {
    await postAmUserUpdateHeadImgUrlUserId({ userId: await getUserId(), headImgUrl });
    userStore.setState(({ userInfo, baseInfo }) => ({
      userInfo: { ...userInfo, headImgUrl },
      baseInfo: { ...baseInfo, headImgUrl },
    }));
    Toast.success('修改头像成功');
  });
  const { handlePickerSelect } = FilePicker({ onChange: ([{ url }]) => save(url) });
  return () => handlePickerSelect([PickerType.ALBUM]);
}
