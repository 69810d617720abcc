import {
  getAmUserUserDetail,
  postAmUserUpdateBaseInfoV2UserId,
} from '@/services/permissioncenter/amUser';
import { getUserId } from '@/store/getUserId';
import { userStore } from '@/store/userStore';
import { isWithoutData } from '@/utils/request';

/**
 * Changes one field of the user's record. The platform replaces all five fields together, so the
 * others are read again first and go out as they are now.
 */
export async function updateBaseInfo(change: { phone: string } | { address: string }) {
  const userId = await getUserId();
  const detail = await getAmUserUserDetail();
  // Without the record the four other fields would be emptied.
  if (isWithoutData(detail)) throw '获取用户信息失败';
  const { address, email, nickName, phone } = detail;
  const { loginPhoneAreaCode } = userStore.getState().baseInfo;
  await postAmUserUpdateBaseInfoV2UserId(
    { userId },
    {
      address: address ?? undefined,
      email: email ?? undefined,
      nickName: nickName ?? undefined,
      phone: phone ?? undefined,
      phoneAreaCode: loginPhoneAreaCode ?? undefined,
      ...change,
    },
  );
}
