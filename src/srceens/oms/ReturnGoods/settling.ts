import { router } from 'expo-router';

import {
  postProductReturnConfirmReceiptProductReturnId,
  postProductReturnRemindProductReturnId,
  postProductReturnRevokeReturnReportExceptionProductReturnId,
} from '@/services/oms/productReturn';

/** What the platform does with a return. */
export type Settling = 'remind' | 'confirm' | 'revoke';

const operations = {
  remind: postProductReturnRemindProductReturnId,
  confirm: postProductReturnConfirmReceiptProductReturnId,
  revoke: postProductReturnRevokeReturnReportExceptionProductReturnId,
};

/** The state of a return after each action. */
export const stateAfter = { remind: 1, confirm: 4, revoke: 2, report: 3 } as const;

export const settle = (settling: Settling, productReturnId: string) =>
  operations[settling]({ productReturnId });

export const openReport = (id: string) =>
  router.push({ pathname: '/oms/returnGoods/report/[id]', params: { id } });
