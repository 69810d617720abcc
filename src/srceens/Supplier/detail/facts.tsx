import { SystemInfo, type SystemInfoItem } from '@/components/InfoCard/SystemInfo';

import { officeAddress } from '../office';
import { taxText } from './taxText';
import type { SectionProps } from './types';

type Detail = SectionProps['detail'];

const basics: SystemInfoItem<Detail>[] = [
  { name: '供应商编码:', key: 'supplierCode' },
  { name: '供应商简称:', key: 'supplierName' },
  { name: '供应商分类:', key: 'categoryName' },
  { name: '供应商等级:', key: 'levelName' },
  { name: '跟单员:', key: 'followerName' },
  { name: '采购员:', key: 'buyerName' },
  { name: '主体公司:', key: 'principalName' },
  { name: '地址:', renderValue: officeAddress },
  { name: '备注:', key: 'remark' },
];

export function SupplierBaseInfo({ detail }: SectionProps) {
  return <SystemInfo title="基本信息" isGrid infoList={basics} infoData={detail} />;
}

const payment: SystemInfoItem<Detail>[] = [
  { name: '结算方式:', key: 'defaultSettlementName' },
  { name: '付款方式:', key: 'defaultPaymentTypeName' },
  { name: '币种:', key: 'currencyName' },
  { name: '税率:', renderValue: taxText },
];

export function Pay({ detail }: SectionProps) {
  return <SystemInfo title="付款信息" isGrid infoList={payment} infoData={detail} />;
}
