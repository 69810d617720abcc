import { FigureCells } from '@/components/InfoCard/FigureCells';
import { color } from '@/components/theme';
import type { PayableBill } from '@/services/financecenter/payableBill';

import { shortAmountText } from './texts';

type Props = {
  /** A bill, or a line of one. */
  amounts: Pick<PayableBill, 'billPayableAmount' | 'paidAmount' | 'prePaidAmount' | 'unPaidAmount'>;
};

export function AmountTiles({ amounts }: Props) {
  return (
    <FigureCells
      data={[
        { title: '应付金额', value: shortAmountText(amounts.billPayableAmount) },
        { title: '已付金额', value: shortAmountText(amounts.paidAmount), color: color.success },
        { title: '预付金额', value: shortAmountText(amounts.prePaidAmount) },
        { title: '未付金额', value: shortAmountText(amounts.unPaidAmount), color: color.remove },
      ]}
    />
  );
}
