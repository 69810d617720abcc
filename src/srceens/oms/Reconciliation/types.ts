import type { FinancialReconciliationStatement } from '@/services/oms/financialReconciliation';

/**
 * Gets the change that the user has just made to the statement. The page shows it at once and then loads the
 * statement again. If that fails, the change stays on the screen.
 */
export type OnChanged = (
  change: (statement: FinancialReconciliationStatement) => FinancialReconciliationStatement,
) => Promise<unknown>;
