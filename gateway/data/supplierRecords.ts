import type { SupplierRecord } from '@/services/developecenter/supplier';
import { bd_encrypt } from '@/utils/coordinates';

import { bankAccountsOf } from './bankAccounts';
import { basicDataId } from './basicData';
import { suppliers } from './partners';
import { at, id, pick, shuffle } from './sample';

/** Codes of province, city and district with their names, and where that is. */
const towns: [codes: string, names: string, latitude: number, longitude: number][] = [
  ['330000 330100 330109', '浙江省 杭州市 萧山区', 30.185, 120.2645],
  ['330000 330100 330108', '浙江省 杭州市 滨江区', 30.2084, 120.2118],
  ['330000 330600 330603', '浙江省 绍兴市 柯桥区', 30.0878, 120.4432],
  ['330000 330400 330483', '浙江省 嘉兴市 桐乡市', 30.6302, 120.5651],
  ['320000 320500 320509', '江苏省 苏州市 吴江区', 31.138, 120.6451],
  ['440000 440100 440105', '广东省 广州市 海珠区', 23.0833, 113.3172],
  ['330000 330200 330212', '浙江省 宁波市 鄞州区', 29.8168, 121.5468],
  ['440000 440300 440307', '广东省 深圳市 龙岗区', 22.7209, 114.2477],
  ['350000 350500 350581', '福建省 泉州市 石狮市', 24.7315, 118.648],
  ['370000 370200 370215', '山东省 青岛市 即墨区', 36.3894, 120.4471],
];

const streets = '兴业路 织造大道 工业园区三路 滨河南路 创新街 纺城北路'.split(' ');
const grades = ['战略合作', '优质', '合格', '观察'];
const kinds = ['成衣加工', '面料供应', '辅料供应', '印绣花加工'];
const names =
  '锦绣 裕隆 天和 润达 鸿翔 新锐 丽都 宏泰 千丝 金梭 雅辰 百纳 卓越 海澜湾 瑞丰 云锦'.split(' ');
const trades = ['制衣厂', '纺织', '辅料行', '印花'];
const people = '王建军 李秀英 张伟 刘洋 陈静 杨磊 赵敏 黄海燕'.split(' ');
const goodAt = 'T恤 衬衫 连衣裙 羊毛大衣 牛仔裤 针织衫 西装外套'.split(' ');

/** What lists are filtered by, beside what the app shows. */
export type SupplierRow = SupplierRecord & {
  officeProvinceCode: string;
  officeCityCode: string;
  officeAreaCode: string;
  categoryIdList: string[];
  levelId: string;
};

/** Those that the brand works with, and others from all over the country. */
export function supplierRecords(): SupplierRow[] {
  const known = suppliers().map(({ id: supplierId, supplierCode, supplierName, status }) => ({
    ...{ id: supplierId, supplierCode, supplierName, status },
  }));
  const others = names.flatMap((name, i) =>
    trades.slice(0, 1 + (i % 3)).map((trade, j) => ({
      id: id('supplier', name, trade),
      supplierCode: `GYS${1101 + i * 4 + j}`,
      supplierName: `${name}${trade}`,
      status: 1,
    })),
  );
  return [...known, ...others].map((supplier, i) => ({ ...supplier, ...profile(supplier, i) }));
}

function profile({ id: supplierId, supplierName }: SupplierRecord, i: number) {
  const chance = shuffle(i);
  const [codes, place, latitude, longitude] = pick(towns, i < 5 ? i : chance >> 3);
  const [officeProvinceCode, officeCityCode, officeAreaCode] = codes.split(' ');
  const [province, city, area] = place.split(' ');
  const office = bd_encrypt(
    longitude + ((chance >> 5) % 60) / 2000,
    latitude + ((chance >> 9) % 60) / 2000,
  );
  const address = `${pick(streets, chance)}${8 + (chance % 300)}号`;
  const levelName = pick(grades, i);
  const categoryName = pick(kinds, chance >> 4);
  // The fourth has no address on the map, the seventh nobody to call, the ninth no papers.
  const hasPlace = i !== 3;
  return {
    categoryName,
    categoryIdList: [basicDataId('SupplierClassification', categoryName)],
    levelName,
    levelId: basicDataId('SupplierGrade', levelName),
    followerName: pick(['陆川', '吴珊'], i),
    buyerName: pick(['吴珊', '唐悦'], i),
    principalName: '杭州未来服饰有限公司',
    ...{ officeProvinceCode, officeCityCode, officeAreaCode },
    officeProvinceName: province,
    officeCityName: city,
    officeAreaName: area,
    // The "&" and the "#" would break the address of a map app if they weren't encoded.
    officeAddressDetail: i === 0 ? 'A&B产业园#2楼' : address,
    officeLatitude: hasPlace ? office.bd_lat : null,
    officeLongitude: hasPlace ? office.bd_lng : null,
    remark: i % 3 === 0 ? '旺季需提前两周排产' : null,
    creditCode: `9133${String(chance).padStart(14, '0').slice(-14)}`,
    legalPerson: pick(people, chance),
    registerCapital: 100 * (1 + (chance % 20)),
    registerDate: `20${10 + (chance % 12)}-0${1 + (chance % 9)}-16`,
    businessDateStart: `20${10 + (chance % 12)}-0${1 + (chance % 9)}-16`,
    businessDateEnd: i % 2 === 0 ? '2040-12-31' : null,
    registerProvinceName: province,
    registerCityName: city,
    registerAreaName: area,
    registerAddressDetail: address,
    businessLicenseDic: i === 8 ? null : papers('licence', i, 1 + (i % 2)),
    legalPersonIDCardDic: i === 8 ? null : papers('idcard', i, 2),
    defaultSettlementName: '月结30天',
    defaultPaymentTypeName: '银行转账',
    currencyName: '人民币',
    taxRateName: '增值税',
    taxRateValue: 0.13,
    supplierAccountBanks: bankAccountsOf(supplierId),
    supplierGoodAtCategorys: [0, 1, 2].map((n) => ({
      categoryName: pick(goodAt, chance + n * 2),
      ratio: [50, 30, 20][n],
    })),
    supplierCooperationBrands: [
      { brand: '南屿生活', year: 3 + (i % 5), category: 'T恤、卫衣', ratio: '30%' },
      { brand: '北野户外', year: 1 + (i % 3), category: '冲锋衣', ratio: '15%' },
    ].slice(i % 3),
    supplierContacts: contactsOf(supplierName ?? '', chance, i === 6 ? 0 : 1 + (i % 3)),
    creatorName: '吴珊',
    creationTime: at(-400 + i, '10:20'),
    trackName: '林晓',
    trackTime: at(-1 - (i % 40), '15:42'),
  };
}

const papers = (kind: string, i: number, count: number) =>
  Object.fromEntries(
    Array.from({ length: count }, (_, n) => [String(n), `/pictures/${kind}-${i * 2 + n}.svg`]),
  );

const contactsOf = (company: string, chance: number, count: number) =>
  Array.from({ length: count }, (_, n) => ({
    contactName: pick(people, chance + n * 3 + company.length),
    position: ['业务经理', '跟单', null][n],
    contactPhone: `1380000${String(2001 + (chance % 900) + n)}`,
    status: n === 2 ? 0 : 1,
  }));
