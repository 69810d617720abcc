import type { PartnerProfile } from '@/services/oms/partnerProfile';
import type { ObjectAuthorizationConfiguration } from '@/services/openapi/tenant';

import type { Data } from '../platform';
import { basicDataId } from './basicData';
import { customers } from './partners';
import { at, id, pick } from './sample';

export type Profile = PartnerProfile & { creationTime: string };

const places = [
  ['浙江省', '杭州市', '余杭区', '仓前街道文一西路1818号'],
  ['上海市', '上海市', '青浦区', '徐泾镇会恒路299弄6号'],
  ['广东省', '广州市', '海珠区', '新港西路82号轻纺交易园'],
];

/** The maker's own records of its customers: those that order now, and many of whom it has only heard. */
export function partnerProfiles(): Profile[] {
  const known = customers().map(({ customerName }) => customerName);
  const others = ['青禾', '云上', '织里', '拾光', '白鹭', '漫野', '知夏', '素年'].flatMap((name) =>
    ['服饰', '童装', '户外'].map((kind) => `${name}${kind}`),
  );
  return [...known, ...others].map((name, i): Profile => {
    const [province, city, area, street] = pick(places, i);
    return {
      id: id('partner profile', name),
      code: `KH${1001 + i}`,
      partnerNameForShort: name,
      partnerName: i < known.length ? name : `${city}${name}有限公司`,
      partnerType: 1,
      partnerClassificationId: basicDataId(
        'CustomerCategory',
        pick(['品牌客户', '电商客户', '批发客户'], i),
      ),
      partnerGradeId: basicDataId('CustomerLevel', pick(['A级', 'B级', 'C级'], i)),
      settlementMethodId: basicDataId('SettlementMethod', pick(['月结30天', '月结60天'], i)),
      statuz: i % 7 === 5 ? 2 : 1,
      remark: i % 4 === 0 ? '每月25日前对账，发票随货寄出。' : null,
      companyName: `${city}${name}有限公司`,
      creditCode: `9133010${i % 10}MA2H${1000 + i}X1`,
      invoicePhone: `0571-8800${1000 + i}`,
      invoiceBankName: '杭州银行萧山支行',
      invoiceBankAccount: `33010401600012${1000 + i}`,
      invoiceProvinceName: province,
      invoiceCityName: city,
      invoiceAreaName: area,
      invoiceAddress: street,
      partnerProfileContacts: Array.from({ length: (i + 2) % 4 }, (_, place) => ({
        contactName: pick(['韩雪', '丁宁', '范志远', '秦岚', '曹阳'], i + place),
        contactPhone: `1390000${2000 + i * 4 + place}`,
        contactPosition: pick(['采购经理', '跟单员', '财务'], place),
        contactProvinceName: province,
        contactCityName: city,
        contactAreaName: area,
        contactAddress: street,
      })),
      isAutomaticOrderTaking: i % 3 === 0,
      associationStatuz: i % 3 !== 1,
      creationTime: at(-1 - i * 9, '11:20'),
    };
  });
}

/** How the systems of customers sign in, by the id of the profile. Some were never filled in. */
export const authorizations = (data: Data) =>
  new Map<string, ObjectAuthorizationConfiguration>(
    data(partnerProfiles)
      .filter(({ associationStatuz }, i) => associationStatuz && i % 3 === 0)
      .map((profile) => [
        profile.id,
        {
          synergyId: id('authorization', profile.id),
          appInfoId: `app-${profile.code.toLowerCase()}`,
          secret: id('secret', profile.id),
          productKey: 'OMS',
        },
      ]),
  );
