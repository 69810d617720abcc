import { createStore } from 'zustand/vanilla';

import type { DivisionNode } from '@/components/Division/administrativeDivisions';
import type { LoginReply, LoginTenant } from '@/services/am/connect';
import type { CountryPhoneArea } from '@/services/middlegroundfoundationcenter/area';
import type { Option } from '@/services/types';
import { asList } from '@/utils/asList';

type Forms = {
  /** The password is here only for the call with the second factor. */
  accountLoginInfo: { name: string; password: string };
  phoneLoginInfo: { phone: string; areaCode: string };
  resetPasswordInfo: { phone: string; areaCode: string; sessionId: string; authCode: string };
  signAccountInfo: SignAccountInfo;
  /** The ticket for the choice among `tenants`. */
  tenantInfo: { accountId: string; code: string };
};

export type SignAccountInfo = {
  companyName: string;
  trade: Option | null;
  personnelSize: Option | null;
  country: CountryPhoneArea & Option;
  /** From the province down. */
  area: Omit<DivisionNode, 'children'>[];
  /** The account's name. */
  NickName: string;
  phone: string;
  phoneAreaCode: string;
  code: string;
  sessionId: string;
};

/**
 * What was typed into the forms of sign-in and account. It lasts for the run of the app, so the name
 * and the number are there again after a sign-out, and it is never written to the phone.
 */
export const authFormStore = createStore<Forms & { tenants: LoginTenant[] }>(() => ({
  accountLoginInfo: { name: '', password: '' },
  phoneLoginInfo: { phone: '', areaCode: '86' },
  resetPasswordInfo: { phone: '', areaCode: '86', sessionId: '', authCode: '' },
  signAccountInfo: {
    companyName: '',
    trade: null,
    personnelSize: null,
    country: { name: '中国', phoneArea: '86', code: 'CN', value: 'CN', label: '中国' },
    area: [],
    NickName: '',
    phone: '',
    phoneAreaCode: '86',
    code: '',
    sessionId: '',
  },
  tenantInfo: { accountId: '', code: '' },
  tenants: [],
}));

/** Changes the given fields of one form and leaves its others. */
export function updateForm<Name extends keyof Forms>(
  name: Name,
  fields: Partial<Forms[Name]>,
): void {
  authFormStore.setState((forms) => ({ [name]: { ...forms[name], ...fields } }));
}

/** Keeps what a sign-in answers when the account belongs to several tenants. */
export function keepTenants(data: LoginReply['data']): void {
  authFormStore.setState({
    tenantInfo: { accountId: data?.accountId ?? '', code: data?.code ?? '' },
    tenants: asList(data?.tenants),
  });
}
