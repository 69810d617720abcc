import { useImperativeHandle, useState, type Ref } from 'react';
import { ScrollView, Text } from 'react-native';

import { SystemInfo, type SystemInfoItem } from '@/components/InfoCard/SystemInfo';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { color, text } from '@/components/theme';
import type { PayableBillLine } from '@/services/financecenter/payableBill';

import { amountText, businessTypeText } from './texts';

export type StyleDetailsHandle = { show: (line: PayableBillLine) => void };

const infoList: SystemInfoItem<PayableBillLine>[] = [
  { name: '业务单号：', key: 'businessOrderNum' },
  { name: '来源业务单据类型：', renderValue: (line) => businessTypeText(line.businessType) },
  { name: '应付账款单：', key: 'payableOrderNum' },
  { name: '款式编码：', key: 'productCode' },
  { name: '款式名称：', key: 'productName' },
  { name: '参考单价：', renderValue: ({ unitPrice }) => (unitPrice ? amountText(unitPrice) : '-') },
  { name: '净出入库数：', key: 'storageQuantity' },
  { name: '净出入库金额：', renderValue: (line) => amountText(line.storageAmount) },
  { name: '其他应付：', renderValue: (line) => amountText(line.otherPayableAmount) },
  { name: '应付金额：', renderValue: (line) => amountText(line.billPayableAmount) },
  { name: '已付金额：', renderValue: (line) => colored(line.paidAmount, color.success) },
  { name: '预付金额：', renderValue: (line) => amountText(line.prePaidAmount) },
  { name: '未付金额：', renderValue: (line) => colored(line.unPaidAmount, color.remove) },
];

const colored = (amount: number | null | undefined, tint: string) => (
  <Text style={[text.small, { color: tint }]}>{amountText(amount)}</Text>
);

/** All that is known of one line of a bill. */
export function StyleDetails({ ref }: { ref: Ref<StyleDetailsHandle> }) {
  const [visible, setVisible] = useState(false);
  const [line, setLine] = useState<PayableBillLine>();
  useImperativeHandle(ref, () => ({
    show: (shown) => {
      setLine(shown);
      setVisible(true);
    },
  }));
  return (
    <BottomSheetModal title="详细" visible={visible} onClose={setVisible}>
      <ScrollView>
        <SystemInfo isGrid infoList={infoList} infoData={line} />
      </ScrollView>
    </BottomSheetModal>
  );
}
