import { router } from 'expo-router';

import type { BillLabel, PayableBill } from '@/services/financecenter/payableBill';
import { createPersonalStore } from '@/store/personal';

type PayableState = {
  /** The labels of the bill that was opened last, by its id. Only the rows of the list have them. */
  labels: { [billId: string]: BillLabel[] };
};

export const payableStore = createPersonalStore<PayableState>(() => ({ labels: {} }));

const keepLabels = ({ id, labels }: PayableBill) => {
  if (labels) payableStore.setState({ labels: { [id]: labels } });
};

export function openBill(bill: PayableBill): void {
  keepLabels(bill);
  router.push({ pathname: '/reconciliationPayable/detail/[id]', params: { id: bill.id } });
}

/** Opens the application for the payment of one bill, or of several that it is the first of. */
export function applyForPayment(bill: PayableBill, chosen?: PayableBill[]): void {
  keepLabels(bill);
  router.push({
    pathname: '/reconciliationPayable/applyForPayment/[id]',
    // Their numbers may hold anything but a line break.
    params: { id: bill.id, chosen: chosen?.map(({ billNum }) => billNum).join('\n') },
  });
}
