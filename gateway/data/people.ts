import { createHmac } from 'node:crypto';

import type { Data } from '../platform';
import { id } from './sample';

export type Tenant = { id: string; code: string; name: string; side: 'SCM' | 'OMS' };

/** A person in one tenant. Whoever works for two has two of these and one account. */
export type User = {
  id: string;
  tenant: Tenant;
  nickName: string;
  headImgUrl: string;
  postion: string;
  orgList: string;
  phone: string;
  email: string;
  address: string;
  isEnabled: boolean;
};

/** What somebody signs in with. */
export type Account = {
  id: string;
  userName: string;
  password: string;
  phone: string;
  phoneAreaCode: string;
  email: string;
  /** The code of the second factor, for those who have switched it on. */
  secondFactor?: string;
  userIds: string[];
};

/** A brand and one of its garment makers: everything that one orders, the other delivers. */
export const brand: Tenant = { id: id('brand'), code: 'VNWL', name: 'Varnelo未来', side: 'SCM' };
export const maker: Tenant = { id: id('maker'), code: 'JCZY', name: '锦程制衣', side: 'OMS' };

/** Name, portrait, job title, department. */
const staff: [Tenant, string, number, string, string][] = [
  [brand, '林晓', 0, '跟单主管', '供应链中心'],
  [brand, '周敏', 2, '设计总监', '设计中心'],
  [brand, '苏雨桐', 1, '服装设计师', '设计中心'],
  [brand, '何思源', 3, '服装设计师', '设计中心'],
  [brand, '叶知秋', 7, '服装设计师', '设计中心'],
  [brand, '江一帆', 4, '版师', '技术中心'],
  [brand, '许文静', 6, '版师', '技术中心'],
  [brand, '郑凯', 5, '裁剪师', '技术中心'],
  [brand, '罗敏', 8, '样衣师', '技术中心'],
  [brand, '方圆', 9, '样衣师', '技术中心'],
  [brand, '唐悦', 12, '面辅料开发', '供应链中心'],
  [brand, '吴珊', 13, '采购专员', '供应链中心'],
  [brand, '沈佳', 14, '质检主管', '质检中心'],
  [brand, '高远', 10, '质检员', '质检中心'],
  [brand, '谢婷', 18, '财务会计', '财务中心'],
  [brand, '陆川', 11, '跟单员', '供应链中心'],
  [maker, '陈国栋', 15, '业务经理', '业务部'],
  [maker, '周敏', 2, '外派协调', '业务部'],
  [maker, '何思源', 3, '驻厂设计师', '业务部'],
  [maker, '黄美玲', 19, '跟单员', '业务部'],
  [maker, '吴建华', 16, '生产厂长', '生产部'],
  [maker, '孙强', 17, '仓库主管', '仓储部'],
  [maker, '徐丽', 20, '财务会计', '财务部'],
];

export const userId = (tenant: Tenant, nickName: string) => id('user', tenant.code, nickName);

/** Everybody, also those who only appear in lists. */
export function people(): User[] {
  return staff.map(([tenant, nickName, portrait, postion, orgList], i) => ({
    id: userId(tenant, nickName),
    tenant,
    nickName,
    headImgUrl: `/pictures/portrait-${portrait}.svg`,
    postion,
    orgList,
    phone: `1390000${String(1001 + i)}`,
    email: `staff${i + 1}@example.com`,
    address: tenant === brand ? '浙江省杭州市滨江区江南大道88号' : '广东省东莞市虎门镇富民路16号',
    isEnabled: nickName !== '陆川',
  }));
}

/** The rules that the app shows beside a new password. */
export const isSafePassword = (text = '') =>
  /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)[A-Za-z0-9]{8,}$/.test(text);

export const samplePassword = 'Sample123';
export const sampleSecondFactor = '012345';

/** Printed at the start, so that everybody can try every way in. */
export const sampleAccounts = [
  { userName: 'linxiao', nickName: '林晓', phone: '13800000001', note: '品牌方，跟单主管' },
  { userName: 'chenguodong', nickName: '陈国栋', phone: '13800000002', note: '供应商，业务经理' },
  { userName: 'zhoumin', nickName: '周敏', phone: '13800000003', note: '两家企业，登录时选择' },
  { userName: 'wushan', nickName: '吴珊', phone: '13800000004', note: '多因子认证', isSafe: true },
  {
    userName: 'hesiyuan',
    nickName: '何思源',
    phone: '13800000005',
    note: '多因子认证，两家企业',
    isSafe: true,
  },
];

export function accounts(): Account[] {
  return sampleAccounts.map(({ userName, nickName, phone, isSafe }) => ({
    id: id('account', userName),
    userName,
    password: samplePassword,
    phone,
    phoneAreaCode: '86',
    email: `${userName}@example.com`,
    secondFactor: isSafe ? sampleSecondFactor : undefined,
    userIds: staff.filter(([, name]) => name === nickName).map(([at]) => userId(at, nickName)),
  }));
}

export const accountOf = (data: Data, user: User): Account | undefined =>
  data(accounts).find(({ userIds }) => userIds.includes(user.id));

/**
 * A token is the user's id and a signature, always the same: a browser that kept one from an earlier
 * run stays signed in. The key guards nothing but sample data.
 */
export const tokenOf = (userId: string) =>
  `${userId}.${createHmac('sha256', 'sample platform').update(userId).digest('base64url')}`;

export function userOfToken(data: Data, token = ''): User | undefined {
  const [userId] = token.split('.');
  if (token !== tokenOf(userId)) return undefined;
  return data(people).find((user) => user.id === userId && user.isEnabled);
}

export const colleagues = (data: Data, { tenant }: User) =>
  data(people).filter((user) => user.tenant === tenant);
