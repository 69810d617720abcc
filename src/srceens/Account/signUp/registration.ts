import type { postConnectRegister } from '@/services/am/connect';

import type { SignAccountInfo } from '../parts/authFormStore';

type Registration = Parameters<typeof postConnectRegister>[0];

/** A copy without the members that are missing or empty. Zero and false are values. */
export function filterEmptyValue<Fields extends object>(fields: Fields): Fields {
  const isEmpty = (value: unknown) =>
    value === undefined || value === null || value === '' || Number.isNaN(value);
  return Object.fromEntries(
    Object.entries(fields).filter(([, value]) => !isEmpty(value)),
  ) as Fields;
}

/** What both steps of the sign-up gathered, as the platform wants it. */
export function toRegistration(info: SignAccountInfo, pwd: string): Registration {
  // By their place in the list: a municipality has no cities, so its district is sent as the city.
  const [province, city, county] = info.area;
  return filterEmptyValue({
    companyName: info.companyName,
    nickName: info.NickName,
    pwd,
    phone: info.phone,
    areaCode: info.phoneAreaCode || '86',
    code: info.code,
    companySize: info.personnelSize?.value,
    trade: info.trade?.value,
    country: info.country.name,
    countryCode: info.country.code,
    province: province?.name,
    provinceCode: province?.code,
    city: city?.name,
    cityCode: city?.code,
    county: county?.name,
    countyCode: county?.code,
    sessionId: info.sessionId,
  });
}
