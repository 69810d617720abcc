import { FigureCells } from '@/components/InfoCard/FigureCells';
import { color } from '@/components/theme';
import type { PayableBill } from '@/services/financecenter/payableBill';
import { toFixedNumberConvertText } from '@/utils/amount';

type Props = {
  /** A bill, or a line of one. */
  amounts: Pick<PayableBill, 'billPayableAmount' | 'paidAmount' | 'prePaidAmount' | 'unPaidAmount'>;
};

export function AmountTiles({ amounts }: Props) {
  const short = (amount: number | null | undefined) => amount && toFixedNumberConvertText(amount);
  return (
    <FigureCells
      data={[
        { title: '应付金额', value: short(amounts.billPayableAmount) },
        { title: '已付金额', value: short(amounts.paidAmount), color: color.success },
        { title: '预付金额', value: short(amounts.prePaidAmount) },
        { title: '未付金额', value: short(amounts.unPaidAmount), color: color.remove },
      ]}
    />
  );
}
