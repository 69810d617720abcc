import type { OtherFeeLine, PriceCheckSheet } from '@/services/developecenter/proofingOrder';

import { FeeDetail } from './FeeDetail';
import { FeeRow, MoneyPicture } from './FeeRow';
import { FeeSection } from './FeeSection';

export function OtherFee({ data }: { data: PriceCheckSheet }) {
  return (
    <FeeSection
      title="其他费用"
      total={data.otherFee}
      lines={data.otherFees}
      Row={OtherRow}
      Detail={OtherView}
    />
  );
}

function OtherRow({ line }: { line: OtherFeeLine }) {
  return (
    <FeeRow
      picture={<MoneyPicture />}
      name={line.feeName}
      figures={[
        { label: '含税单价', value: line.taxPrice || 0 },
        { label: '总金额', value: line.amount || 0 },
      ]}
    />
  );
}

function OtherView({ line }: { line: OtherFeeLine }) {
  return (
    <FeeDetail
      name={line.feeName}
      amount={line.amount}
      figures={[
        { label: '单价', value: line.price },
        { label: '含税单价', value: line.taxPrice },
        { label: '数量', value: line.qty },
        { label: '倍率', value: line.mulRate },
        { label: '金额', value: line.amount },
      ]}
    />
  );
}
