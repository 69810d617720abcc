import { randomUUID } from 'node:crypto';

import type {
  ClientCredentials,
  LoginReply,
  postConnectMLoginCode,
  postConnectMPhoneLogin,
  postConnectRegister,
  postConnectV2MLogin,
} from '@/services/am/connect';

import { accounts, isSafePassword, people, tokenOf, type Account } from '../data/people';
import { id } from '../data/sample';
import { findCode, sendCode, smsCodes, spendCode, wrongCode } from '../data/smsCodes';
import { refuse, wholeBody, type Call, type Feature, type Sent } from '../platform';

/** Sign-in, sign-up, password reset and SMS codes. */
export const signIn: Feature = ({ data, log }) => {
  /** The choices of a tenant that were offered, by their tickets. */
  const choices = new Map<string, Account>();

  const accountWith = (phone: string, areaCode: string) =>
    data(accounts).find((one) => one.phone === phone && one.phoneAreaCode === areaCode);
  const isTaken = (userName: string) => data(accounts).some((one) => one.userName === userName);

  const reply = (body: LoginReply) => wholeBody(body);
  const sessionOf = (userId: string) => reply({ access_token: tokenOf(userId) });

  function checkClient(client: ClientCredentials) {
    const isWhole =
      client.clientId &&
      client.clientId === client.client_id &&
      client.grant_type === 'client_credentials' &&
      String(client.IsToken) === 'true';
    if (!isWhole) refuse(400, '客户端未授权');
  }

  /** Ends the sign-in, or asks for the tenant first. */
  function enter(account: Account) {
    const users = data(people).filter(({ id, isEnabled }) => {
      return isEnabled && account.userIds.includes(id);
    });
    if (users.length === 0) return refused('该账号已注销');
    if (users.length === 1) return sessionOf(users[0].id);
    const code = randomUUID();
    choices.set(code, account);
    const tenants = users.map(({ id: userId, tenant }) => ({
      userId,
      tenantId: tenant.id,
      systemId: id('system', tenant.code),
      tenanName: tenant.name,
    }));
    return reply({ code: 302, data: { accountId: account.id, code, tenants } });
  }

  const refused = (message: string) => reply({ code: 400, message, error: { message } });

  return {
    'POST /api/am/connect/v2/m-login': ({ body }: Call<Sent<typeof postConnectV2MLogin>>) => {
      checkClient(body);
      const account = data(accounts).find(({ userName, phone, email }) =>
        [userName, phone, email].includes(body.UserName),
      );
      if (account?.password !== body.Password) return refused('账号或密码错误');
      if (account.secondFactor && account.secondFactor !== body.Code) {
        return reply({ code: 205, message: body.Code ? '校验码错误' : '请输入多因子校验码' });
      }
      return enter(account);
    },
    'POST /api/am/connect/m-login-code': ({ body }: Call<Sent<typeof postConnectMLoginCode>>) => {
      const account = choices.get(body.Code);
      if (account?.id !== body.AccountId || !account.userIds.includes(body.UserId)) {
        return refused('登录已失效，请重新登录');
      }
      return sessionOf(body.UserId);
    },
    'POST /api/am/connect/m-phone-login': ({ body }: Call<Sent<typeof postConnectMPhoneLogin>>) => {
      checkClient(body);
      const { Phone: phone, PhoneAreaCode: areaCode, Code: code } = body;
      const sent = findCode(data(smsCodes), { phone, areaCode, code });
      if (sent?.ticket !== body.sessionId) return refused(wrongCode);
      const account = accountWith(phone, areaCode);
      if (!account) return refused('该手机号未绑定账号');
      spendCode(data(smsCodes), sent);
      return enter(account);
    },

    'POST /api/am/message/send-sms-with-no-code': ({ query: { phone, phoneAreaCode } }) => {
      if (!/^\d{5,15}$/.test(phone) || !phoneAreaCode) refuse(400, '手机号格式不正确');
      const { ticket, code } = sendCode(data(smsCodes), phone, phoneAreaCode);
      log(`短信验证码 +${phoneAreaCode} ${phone}: ${code}`);
      return ticket;
    },
    'POST /api/am/message/check-phone-code-v2/<sessionId>': ({ params, query }) => {
      const { phone, phoneAreaCode: areaCode, code } = query;
      const sent = findCode(data(smsCodes), { phone, areaCode, code });
      if (sent?.ticket !== params.sessionId) refuse(400, wrongCode);
      return true;
    },

    'POST /api/am/connect/account/exists': ({ query }) => isTaken(query.userName),
    'POST /api/am/connect/update-pwd-phone': ({ query }) => {
      const { Phone: phone, phoneAreaCode: areaCode, Code: code, sessionId, Pwd } = query;
      const sent = findCode(data(smsCodes), { phone, areaCode, code });
      if (sent?.ticket !== sessionId) return refuse(400, wrongCode);
      const account = accountWith(phone, areaCode);
      if (!account) return refuse(400, '该手机号未绑定账号');
      if (!isSafePassword(Pwd)) refuse(400, '密码不符合要求');
      account.password = Pwd;
      spendCode(data(smsCodes), sent);
    },
    'POST /api/am/connect/register': ({ body }: Call<Sent<typeof postConnectRegister>>) => {
      const { phone, areaCode, code, companyName, pwd } = body;
      const sent = findCode(data(smsCodes), { phone, areaCode, code });
      if (sent?.ticket !== body.sessionId) return refuse(400, wrongCode);
      if (!companyName) return refuse(400, '请输入企业或组织名称');
      if (!isSafePassword(pwd)) refuse(400, '密码不符合要求');
      if (accountWith(phone, areaCode)) refuse(400, '该手机号已注册，请直接登录');
      const userName = body.nickName?.trim() || phone;
      if (isTaken(userName)) refuse(400, '帐号名重复，请修改');
      const userId = id('user', phone);
      data(people).push({
        id: userId,
        tenant: { id: id('tenant', phone), code: `T${phone}`, name: companyName, side: 'SCM' },
        nickName: userName,
        headImgUrl: '',
        postion: '管理员',
        orgList: companyName,
        phone,
        email: '',
        address: [body.province, body.city, body.county].join(''),
        isEnabled: true,
      });
      data(accounts).push({
        id: id('account', phone),
        userName,
        password: pwd,
        phone,
        phoneAreaCode: areaCode,
        email: '',
        userIds: [userId],
      });
      spendCode(data(smsCodes), sent);
    },
  };
};
