import { userStore } from './userStore';

/**
 * The id of the signed-in user, for calls that change the user's own account. The home loads it; a
 * page opened by its address comes before that, so it is loaded here.
 */
export async function getUserId(): Promise<string> {
  if (!userStore.getState().baseInfo.id) await userStore.getState().getLoginInfo();
  const { id } = userStore.getState().baseInfo;
  if (!id) throw '用户信息加载失败，请重试';
  return id;
}
