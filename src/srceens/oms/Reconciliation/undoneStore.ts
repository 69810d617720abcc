import { difference } from 'es-toolkit';

import type { FinancialReconciliationStatement } from '@/services/oms/financialReconciliation';
import { createPersonalStore } from '@/store/personal';

/** The statements whose confirmation was undone here. A list that can't be loaded anew doesn't know it. */
export const undoneStore = createPersonalStore<{ ids: string[] }>(() => ({ ids: [] }));

export const keepUndone = (id: string) =>
  undoneStore.setState(({ ids }) => ({ ids: [...ids, id] }));

/** What the platform calls confirmed by then has been confirmed again. */
export function forgetConfirmed(statements: readonly FinancialReconciliationStatement[]) {
  const confirmed = statements.filter((one) => one.financialReconciliationStatus === 2);
  const confirmedIds = confirmed.map(({ id }) => id);
  undoneStore.setState(({ ids }) => ({ ids: difference(ids, confirmedIds) }));
}
