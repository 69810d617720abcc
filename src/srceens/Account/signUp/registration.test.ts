import type { DivisionNode } from '@/components/Division/administrativeDivisions';

import { authFormStore } from '../parts/authFormStore';
import { filterEmptyValue, toRegistration } from './registration';

const node = (code: string, name: string) => ({ code, name }) as DivisionNode;
const hebei = [node('130000', '河北省'), node('130100', '石家庄市'), node('130102', '长安区')];
const beijing = [node('110000', '北京市'), node('110101', '东城区')];

test.each([
  {
    area: hebei,
    sent: {
      province: '河北省',
      provinceCode: '130000',
      city: '石家庄市',
      cityCode: '130100',
      county: '长安区',
      countyCode: '130102',
    },
  },
  {
    area: beijing,
    sent: { province: '北京市', provinceCode: '110000', city: '东城区', cityCode: '110101' },
  },
  { area: [], sent: {} },
])('the divisions $sent are sent by their place, and nothing empty', ({ area, sent }) => {
  const { signAccountInfo } = authFormStore.getInitialState();
  const info = { ...signAccountInfo, area, companyName: '云裳服饰', phoneAreaCode: '' };
  expect(toRegistration(info, 'Yunshang1')).toEqual({
    companyName: '云裳服饰',
    pwd: 'Yunshang1',
    areaCode: '86',
    country: '中国',
    countryCode: 'CN',
    ...sent,
  });
});

test('zero and false are no empty values', () => {
  const fields = { a: 0, b: false, c: NaN, d: '', e: null, f: undefined };
  expect(Object.keys(filterEmptyValue(fields))).toEqual(['a', 'b']);
});
