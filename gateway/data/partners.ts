import type { Customer } from '@/services/developecenter/customer';
import type { SupplierChoice } from '@/services/developecenter/supplier';

import { maker } from './people';
import { id, pick } from './sample';

export function customers(): Customer[] {
  const names = ['Varnelo未来', 'Dorvane科技', '南屿生活', '初棉小铺', '木言服饰', '北野户外'];
  return names.map((customerName, i) => ({
    id: id('customer', customerName),
    customerName,
    customerCode: `KH${1001 + i}`,
    categoryName: pick(['品牌客户', '电商客户', '批发客户'], i),
    levelName: pick(['A级', 'A级', 'B级', 'C级'], i),
  }));
}

export function suppliers(): SupplierChoice[] {
  const names = [
    maker.name,
    '盛元针织',
    '华茂制衣',
    '禾田纺织',
    '恒兴辅料',
    '云帆印花',
    '佳缘绣品',
    '东岭牛仔',
    '明晖羊绒',
    '启航户外服装',
  ];
  return names.map((supplierName, i) => ({
    id: supplierName === maker.name ? maker.id : id('supplier', supplierName),
    supplierCode: `GYS${1001 + i}`,
    supplierName,
    status: i === 9 ? 0 : 1,
    isVoid: 0,
    categoryList: [
      { basicDataName: pick(['成衣加工', '成衣加工', '面料供应', '辅料供应', '印绣花加工'], i) },
    ],
    levelName: pick(['战略合作', '优质', '合格'], i),
  }));
}

/** Who inspects goods for the brand. One has closed, one is no longer a partner. */
export const agencies = (): SupplierChoice[] =>
  ['华测质检', '正方检验', '信达验货', '远洋公估'].map((supplierName, i) => ({
    id: id('agency', supplierName),
    supplierCode: `ZJ${1001 + i}`,
    supplierName,
    status: i === 2 ? 0 : 1,
    isVoid: i === 3 ? 1 : 0,
    categoryList: [{ basicDataName: '质检机构' }],
    levelName: '合格',
  }));
