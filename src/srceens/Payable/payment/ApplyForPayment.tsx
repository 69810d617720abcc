import { useId } from 'react';

import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { EditorPage } from '@/components/Layout/EditorPage';
import {
  getPayableBillIdPayableBillDetail,
  postPayableBillGetPayableBillByNum,
} from '@/services/financecenter/payableBill';
import { asList } from '@/utils/asList';
import { together } from '@/utils/together';
import { useLoad } from '@/utils/useLoad';

import { PaymentForm } from './PaymentForm';

// A payment never starts from what another screen has loaded: each application asks for itself.
type Anew = { opening: string };
const loadBill = ({ id }: Anew & { id: string }) => getPayableBillIdPayableBillDetail({ id });
const loadLines = ({ billNums }: Anew & { billNums: string[] }) =>
  postPayableBillGetPayableBillByNum(billNums);

type Props = {
  id: string;
  /** The numbers of the bills that were chosen in the list. The first one is that of `id`. */
  chosen?: string[];
};

/** Applies for the payment of one bill, or of those that were chosen in the list. */
export function ApplyForPayment({ id, chosen }: Props) {
  const opening = useId();
  const bill = useLoad(loadBill, id ? { id, opening } : null);
  const billNums = chosen ?? (bill.data ? [bill.data.billNum] : null);
  const collects = useLoad(loadLines, billNums && { billNums, opening });

  if (!bill.data || !collects.data) {
    return (
      <EditorPage title="申请付款">
        <Loaded load={together(bill, collects)}>{() => <Empty />}</Loaded>
      </EditorPage>
    );
  }
  return (
    <PaymentForm bill={bill.data} chosen={chosen} lines={asList(collects.data.billSkuCollects)} />
  );
}
