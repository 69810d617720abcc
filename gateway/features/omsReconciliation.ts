import type { Feature } from '../platform';

/** Statements, invoices and the profiles of customers. */
export const omsReconciliation: Feature = () => ({});
