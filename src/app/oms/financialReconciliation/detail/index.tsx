export { ReconciliationDetailPage as default } from '@/srceens/oms/Reconciliation/ReconciliationDetailPage';
