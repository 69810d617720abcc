import { jsonBody, multipart, query, urlEncoded } from '@/services/operation';
import type { ApiResponse } from '@/utils/request';

/** Every sign-in says which client it comes from. */
export type ClientCredentials = {
  ProductId: string;
  DisableProductId: boolean;
  clientId: string;
  /** The same id again. */
  client_id: string;
  grant_type: string;
  client_secret: string;
  IsToken: boolean;
};

export type LoginTenant = {
  userId: string;
  tenantId: string;
  systemId: string;
  tenanName: string;
};

export type LoginReply = {
  /** The session token. Whoever has one is signed in, whatever the code. */
  access_token?: string | null;
  /**
   * 302: the account belongs to several tenants, one of them is to be chosen. 205: a multi-factor
   * code is needed, or the one sent was wrong. 204: there is nothing to do.
   */
  code?: number;
  /** With 302; `code` is the ticket for the choice. */
  data?: { accountId: string; code: string; tenants?: LoginTenant[] | null } | null;
  error?: { message?: string | null } | null;
  message?: string | null;
};

type PasswordLogin = ClientCredentials & {
  UserName: string;
  Password: string;
  /** The six digits of the second factor, a text because the first may be 0. */
  Code?: string;
};

type TenantLogin = ClientCredentials & {
  Code: string;
  AccountId: string;
  UserId: string;
  TenantId: string;
  SystemId: string;
};

type PhoneLogin = ClientCredentials & {
  Phone: string;
  PhoneAreaCode: string;
  Code: string;
  sessionId: string;
};

type Registration = {
  companyName?: string;
  /** The account's name. */
  nickName?: string;
  pwd: string;
  phone: string;
  areaCode: string;
  code: string;
  sessionId: string;
  companySize?: string;
  trade?: string;
  country?: string;
  countryCode?: string;
  province?: string;
  provinceCode?: string;
  city?: string;
  cityCode?: string;
  county?: string;
  countyCode?: string;
};

type PasswordReset = {
  Phone: string;
  phoneAreaCode: string;
  Code: string;
  sessionId: string;
  /** The new password. */
  Pwd: string;
};

/** `data` is true when the name is taken. */
export const postConnectAccountExists = query<{ userName: string }, ApiResponse<boolean>>(
  'POST',
  '/api/am/connect/account/exists',
  { wholeBody: true },
);
export const postConnectLoginCode = multipart('/api/am/connect/login-code');
export const postConnectMLoginCode = urlEncoded<TenantLogin, LoginReply>(
  '/api/am/connect/m-login-code',
);
export const postConnectMPhoneLogin = urlEncoded<PhoneLogin, LoginReply>(
  '/api/am/connect/m-phone-login',
);
export const postConnectPhoneLogin = multipart('/api/am/connect/phone-login');
export const postConnectRegister = jsonBody<Registration, void>('/api/am/connect/register', {
  does: '注册',
});
export const postConnectUpdatePwdPhone = query<PasswordReset, ApiResponse>(
  'POST',
  '/api/am/connect/update-pwd-phone',
  { wholeBody: true, does: '重置密码' },
);
export const postConnectV2Login = multipart('/api/am/connect/v2/login');

const passwordLogin = urlEncoded<PasswordLogin, LoginReply>('/api/am/connect/v2/m-login');
/** Takes no options: a sign-in carries these fields and nothing else. */
export const postConnectV2MLogin = (data: PasswordLogin) => passwordLogin(data);
