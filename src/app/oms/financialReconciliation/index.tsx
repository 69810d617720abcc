export { FinancialReconciliation as default } from '@/srceens/oms/Reconciliation/FinancialReconciliation';
