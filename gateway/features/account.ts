import type {
  postAmUserChangePwd,
  postAmUserEditSaveChangeIsEnabled,
  postAmUserUpdateBaseInfoV2UserId,
  UserBaseInfo,
  UserDetail,
} from '@/services/permissioncenter/amUser';
import type { LoginInfo } from '@/services/permissioncenter/session';

import { accountOf, accounts, isSafePassword, type User } from '../data/people';
import { id } from '../data/sample';
import { findCode, smsCodes, spendCode, wrongCode } from '../data/smsCodes';
import { fail, refuse, type Call, type Feature, type Sent } from '../platform';

/** What the signed-in user reads and changes of the own account. */
export const account: Feature = ({ data }) => {
  const ownAccount = (user: User) => accountOf(data, user) ?? fail(401);
  const sessionIdOf = (user: User) => id('session', user.id);

  function checkPassword(user: User, password: string) {
    if (ownAccount(user).password !== password) refuse(400, '登录密码错误');
  }

  function checkIsOwn(user: User, userId: string) {
    if (user.id !== userId) refuse(403, '只能修改本人的账号');
  }

  return {
    'GET /api/permissioncenter/session/current-login-info': ({ user }): LoginInfo => ({
      sessionId: sessionIdOf(user),
      nickName: user.nickName,
      userName: ownAccount(user).userName,
      headImgUrl: user.headImgUrl,
      teantName: user.tenant.name,
      enterprises: { enterpriseName: user.tenant.name },
    }),
    'GET /api/permissioncenter/am-user/current-user-base-info-aysnc': ({
      user,
    }): UserBaseInfo & { isOpenTotp: boolean } => {
      const { userName, phone, phoneAreaCode, email, secondFactor } = ownAccount(user);
      return {
        id: user.id,
        nickName: user.nickName,
        userName,
        headImgUrl: user.headImgUrl,
        loginPhone: phone,
        loginPhoneAreaCode: phoneAreaCode,
        email,
        isOpenTotp: secondFactor !== undefined,
      };
    },
    'GET /api/permissioncenter/am-user/user-detail': ({ user }): UserDetail & { id: string } => {
      const { id, nickName, phone, email, address, orgList, postion } = user;
      const { userName } = ownAccount(user);
      return { id, nickName, userName, phone, email, address, orgList, postion };
    },

    'POST /api/permissioncenter/am-user/update-nick-name': ({ user, query: { newNickName } }) => {
      if (!newNickName) refuse(400, '姓名不能为空');
      user.nickName = newNickName;
    },
    'POST /api/permissioncenter/am-user/update-user-name': ({ user, query: { newUserName } }) => {
      const own = ownAccount(user);
      if (!newUserName) refuse(400, '账号不能为空');
      if (data(accounts).some((other) => other !== own && other.userName === newUserName)) {
        refuse(400, '帐号名重复，请修改');
      }
      own.userName = newUserName;
    },
    'POST /api/permissioncenter/am-user/update-head-img-url/<userId>': ({
      user,
      params,
      query,
    }) => {
      checkIsOwn(user, params.userId);
      if (!query.headImgUrl) refuse(400, '头像不能为空');
      user.headImgUrl = query.headImgUrl;
    },
    // These fields are replaced together: whatever the caller leaves out is emptied.
    'POST /api/permissioncenter/am-user/update-base-info-v2/<userId>': ({
      user,
      params,
      body,
    }: Call<Parameters<typeof postAmUserUpdateBaseInfoV2UserId>[1]>) => {
      checkIsOwn(user, params.userId);
      const { address = '', email = '', nickName = '', phone = '' } = body;
      Object.assign(user, { address, email, nickName, phone });
    },
    'POST /api/permissioncenter/am-user/update-email': ({ user, query: { password, email } }) => {
      checkPassword(user, password);
      if (!/^\S+@\S+\.\S+$/.test(email)) refuse(400, '邮箱格式不正确');
      user.email = email;
      ownAccount(user).email = email;
    },
    'POST /api/permissioncenter/am-user/change-pwd': ({
      user,
      body: { oldPwd, password, newPwd },
    }: Call<Sent<typeof postAmUserChangePwd>>) => {
      checkPassword(user, oldPwd);
      if (password !== newPwd) refuse(400, '两次输入密码不一致');
      if (!isSafePassword(password)) refuse(400, '密码不符合要求');
      ownAccount(user).password = password;
    },
    'POST /api/permissioncenter/am-user/change-account-phone-check-pwd/<sessionId>': ({
      user,
      params: { sessionId },
      query: { phone, phoneAreaCode: areaCode, pwd, code },
    }) => {
      checkPassword(user, pwd);
      const sent = findCode(data(smsCodes), { phone, areaCode, code });
      if (!sent) return refuse(400, wrongCode);
      if (sessionId !== sessionIdOf(user) && sessionId !== sent.ticket) {
        refuse(400, '会话已失效，请重新登录');
      }
      const own = ownAccount(user);
      if (data(accounts).some((other) => other !== own && other.phone === phone)) {
        refuse(400, '该手机号已被其他账号使用');
      }
      Object.assign(own, { phone, phoneAreaCode: areaCode });
      spendCode(data(smsCodes), sent);
    },
    'POST /api/permissioncenter/am-user/edit-save-change-is-enabled': ({
      user,
      body: { isEnabled, userIds },
    }: Call<Sent<typeof postAmUserEditSaveChangeIsEnabled>>) => {
      userIds.forEach((userId) => checkIsOwn(user, userId));
      if (userIds.length === 0) refuse(400, '请选择用户');
      user.isEnabled = isEnabled;
    },
  };
};
