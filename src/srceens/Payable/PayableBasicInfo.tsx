import { SystemInfo, type SystemInfoItem } from '@/components/InfoCard/SystemInfo';
import type { PayableBill } from '@/services/financecenter/payableBill';
import { DATE_FORMAT, formatDate } from '@/utils/format';
import { withCode } from '@/utils/text';

import { amountText, businessTypeText } from './texts';

const infoList: SystemInfoItem<PayableBill>[] = [
  { name: '主体公司', key: 'mainCompanyName' },
  { name: '审核日期', renderValue: ({ auditTime }) => formatDate(auditTime, DATE_FORMAT) },
  {
    name: '结算对象',
    renderValue: (bill) => withCode(bill.settleAccountCode, bill.settleAccountName),
  },
  { name: '对象全称', key: 'settleAccountFullName' },
  { name: '来源业务单据类型', renderValue: (bill) => businessTypeText(bill.businessType) },
  { name: '结算方式', key: 'settleModeName' },
  { name: '应付金额', renderValue: (bill) => amountText(bill.billPayableAmount) },
  { name: '已付金额', renderValue: (bill) => amountText(bill.paidAmount) },
  { name: '预付金额', renderValue: (bill) => amountText(bill.prePaidAmount) },
  { name: '未付金额', renderValue: (bill) => amountText(bill.unPaidAmount) },
];

export function PayableBasicInfo({ bill }: { bill: PayableBill }) {
  return <SystemInfo title="基本信息" isGrid infoList={infoList} infoData={bill} />;
}
