import { useEffect, useId, useState } from 'react';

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

import { payableStore } from '../payableStore';
import { PaymentForm } from './PaymentForm';

// A payment never starts from what another screen has loaded: each application asks for itself.
type Anew = { opening: string };
const loadBill = ({ id }: Anew & { id: string }) => getPayableBillIdPayableBillDetail({ id });
const loadLines = ({ billNums }: Anew & { billNums: string[] }) =>
  postPayableBillGetPayableBillByNum(billNums);

/** Applies for the payment of one bill, or of those that were chosen in the list. */
export function ApplyForPayment({ id }: { id: string }) {
  const opening = useId();
  const [chosen] = useState(() => choiceFor(id));
  useEffect(() => payableStore.setState({ choseListInfo: [] }), []);
  const isChoice = chosen.length > 0;

  const bill = useLoad(loadBill, isChoice || !id ? null : { id, opening });
  const bills = bill.data ? [bill.data] : chosen;
  const billNums = bills.map(({ billNum }) => billNum);
  const collects = useLoad(loadLines, bills.length > 0 ? { billNums, opening } : null);
  const load = isChoice ? together(collects) : together(bill, collects);

  if (!collects.data) {
    return (
      <EditorPage title="申请付款">
        <Loaded load={load}>{() => <Empty />}</Loaded>
      </EditorPage>
    );
  }
  return (
    <PaymentForm bills={bills} isChoice={isChoice} lines={asList(collects.data.billSkuCollects)} />
  );
}

/** What was chosen for another application, or for one that is open already, doesn't count. */
function choiceFor(id: string) {
  const { choseListInfo } = payableStore.getState();
  return choseListInfo[0]?.id === id ? choseListInfo : [];
}
