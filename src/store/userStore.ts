import { postExpressCompanyGetList } from '@/services/middlegroundfoundationcenter/expressCompany';
import {
  getAmUserCurrentUserBaseInfoAysnc,
  getAmUserUserDetail,
  type UserBaseInfo,
  type UserDetail,
} from '@/services/permissioncenter/amUser';
import { getSessionCurrentLoginInfo, type LoginInfo } from '@/services/permissioncenter/session';
import type { Option } from '@/services/types';
import { asList } from '@/utils/asList';
import { dataOf, type RequestOptions } from '@/utils/request';

import { createPersonalStore } from './personal';

type ExpressCompanyOption = Option & { key: string };

type UserState = {
  /** The session's login record. */
  userInfo: Partial<LoginInfo>;
  baseInfo: Partial<UserBaseInfo>;
  /** What the account screens show. */
  detailInfo: Partial<UserDetail>;
  expressCompanyList: ExpressCompanyOption[];
  /** The login and base records are there or on their way. */
  isAsked: boolean;
  getLoginInfo: () => Promise<void>;
  getAmUserUserDetail: () => Promise<void>;
  getExpressCompany: (options?: Pick<RequestOptions, 'isQuiet'>) => Promise<void>;
};

export const userStore = createPersonalStore<UserState>((set, get) => ({
  userInfo: { nickName: '', userName: '', systemId: '' },
  baseInfo: {},
  detailInfo: {},
  expressCompanyList: [],
  isAsked: false,
  getLoginInfo: async () => {
    set({ isAsked: true });
    try {
      const login = await getSessionCurrentLoginInfo();
      const base = await getAmUserCurrentUserBaseInfoAysnc();
      set(({ userInfo, baseInfo }) => ({
        userInfo: { ...userInfo, ...dataOf(login) },
        baseInfo: { ...baseInfo, ...dataOf(base) },
      }));
    } catch (failure) {
      set({ isAsked: false });
      throw failure;
    }
    get().getAmUserUserDetail().catch(console.error);
  },
  getAmUserUserDetail: async () => {
    set({ detailInfo: dataOf(await getAmUserUserDetail()) ?? {} });
  },
  getExpressCompany: async (options) => {
    if (get().expressCompanyList.length > 0) return;
    const companies = await postExpressCompanyGetList({ status: 1 }, options);
    set({
      expressCompanyList: asList(companies).map(({ shipperCode, shipperName }, index) => ({
        value: shipperCode,
        label: shipperName,
        key: String(index),
      })),
    });
  },
}));

/** What the person's organisation is called. */
export const organizationOf = ({ userInfo }: UserState) =>
  userInfo.enterprises?.enterpriseName || userInfo.teantName;
