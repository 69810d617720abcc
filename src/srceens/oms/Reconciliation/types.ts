import type { FinancialReconciliationStatement } from '@/services/oms/financialReconciliation';

/**
 * Tells what the user has done to the statement. That is shown at once, and stays if the platform can't be
 * asked just now what has become of the rest.
 */
export type OnChanged = (
  change: (statement: FinancialReconciliationStatement) => FinancialReconciliationStatement,
) => Promise<unknown>;
