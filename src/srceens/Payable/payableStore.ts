import { router } from 'expo-router';

import type { BillLabel, PayableBill } from '@/services/financecenter/payableBill';
import { createPersonalStore } from '@/store/personal';

type PayableState = {
  /** Of the bill that the list has opened last, by its id: only the rows of the list bring them. */
  labels: { [billId: string]: BillLabel[] };
  /** Bills to be paid together, on their way to the application. */
  choseListInfo: PayableBill[];
};

export const payableStore = createPersonalStore<PayableState>(() => ({
  labels: {},
  choseListInfo: [],
}));

const keepLabels = ({ id, labels }: PayableBill) => {
  if (labels) payableStore.setState({ labels: { [id]: labels } });
};

export function openBill(bill: PayableBill): void {
  keepLabels(bill);
  router.push({ pathname: '/reconciliationPayable/detail/[id]', params: { id: bill.id } });
}

/** Opens the application for the payment of one bill, or of several that it is the first of. */
export function applyForPayment(bill: PayableBill, choseListInfo: PayableBill[] = []): void {
  keepLabels(bill);
  payableStore.setState({ choseListInfo });
  router.push({ pathname: '/reconciliationPayable/applyForPayment/[id]', params: { id: bill.id } });
}
