import { noParameters } from '@/services/operation';

export type LoginInfo = {
  sessionId?: string | null;
  nickName?: string | null;
  userName: string;
  headImgUrl?: string | null;
  /** The tenant's name. */
  teantName?: string | null;
  enterprises?: { enterpriseName?: string | null } | null;
};

export const getSessionCurrentLoginInfo = noParameters<LoginInfo>(
  'GET',
  '/api/permissioncenter/session/current-login-info',
);
