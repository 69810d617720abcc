import { jsonBody, noParameters, pathQuery, pathQueryJson, query } from '@/services/operation';
import type { PagedResult } from '@/services/types';

/** One of the tenant's users, enabled or not. */
export type User = { id: string; nickName: string; headImgUrl?: string | null; isEnabled: boolean };

export type StaffMember = {
  id: string;
  nickName: string;
  headImgUrl?: string | null;
  phone?: string | null;
  /** The job title. */
  postion?: string | null;
};

/** The signed-in user's account. */
export type UserBaseInfo = {
  id: string;
  nickName?: string | null;
  userName: string;
  headImgUrl?: string | null;
  loginPhone?: string | null;
  /** Without "+". */
  loginPhoneAreaCode?: string | number | null;
  email?: string | null;
};

/** The signed-in user in the enterprise's records. */
export type UserDetail = {
  nickName?: string | null;
  userName?: string | null;
  phone?: string | null;
  email?: string | null;
  address?: string | null;
  /** The names of the departments, in one text or one by one. */
  orgList?: string | string[] | null;
  /** The job title. */
  postion?: string | null;
};

/** Carries the unchanged fields too. */
type BaseInfoUpdate = {
  address?: string;
  email?: string;
  nickName?: string;
  phone?: string;
  phoneAreaCode?: string | number;
};

type PhoneUpdate = {
  phone: string;
  phoneAreaCode: string;
  /** The login password. */
  pwd: string;
  /** The code from the SMS. */
  code: string;
};

export const getAmUserAll = noParameters<User[]>('GET', '/api/permissioncenter/am-user/all');
export const getAmUserCurrentUserBaseInfoAysnc = noParameters<UserBaseInfo>(
  'GET',
  '/api/permissioncenter/am-user/current-user-base-info-aysnc',
  { oms: true },
);
export const getAmUserUserDetail = noParameters<UserDetail>(
  'GET',
  '/api/permissioncenter/am-user/user-detail',
);
export const getAmUserUserSelect = noParameters('GET', '/api/permissioncenter/am-user/user-select');
/** `password` is the new one and `newPwd` repeats it. */
export const postAmUserChangePwd = jsonBody<
  { oldPwd: string; password: string; newPwd: string },
  void
>('/api/permissioncenter/am-user/change-pwd', { does: '修改密码' });
export const postAmUserEditSaveChangeIsEnabled = jsonBody<
  { isEnabled: boolean; userIds: string[] },
  void
>('/api/permissioncenter/am-user/edit-save-change-is-enabled', { oms: true, does: '注销账号' });
export const postAmUserQueryList = jsonBody<
  { pageIndex: number; pageSize: number; keyword: string; status: number },
  PagedResult<StaffMember>
>('/api/permissioncenter/am-user/query-list', { oms: true });
export const postAmUserUpdateBaseInfoV2UserId = pathQueryJson<'userId', BaseInfoUpdate, void>(
  '/api/permissioncenter/am-user/update-base-info-v2/<userId>',
);
/** `password` is the login password. */
export const postAmUserUpdateEmail = query<{ password: string; email: string }, void>(
  'POST',
  '/api/permissioncenter/am-user/update-email',
);
export const postAmUserUpdateHeadImgUrlUserId = pathQuery<'userId', void, { headImgUrl: string }>(
  'POST',
  '/api/permissioncenter/am-user/update-head-img-url/<userId>',
);
export const postAmUserUpdateNickName = query<{ newNickName: string }, void>(
  'POST',
  '/api/permissioncenter/am-user/update-nick-name',
);
export const postAmUserUpdateUserName = query<{ newUserName: string }, void>(
  'POST',
  '/api/permissioncenter/am-user/update-user-name',
);
/** The id is that of the login session, not of the SMS, and goes out in the path and in the body. */
export const postUpdatePhone = pathQueryJson<'sessionId', { sessionId: string }, void, PhoneUpdate>(
  '/api/permissioncenter/am-user/change-account-phone-check-pwd/<sessionId>',
  { noTag: true, does: '更换手机号' },
);
