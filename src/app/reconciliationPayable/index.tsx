export { ReconciliationPayable as default } from '@/srceens/Payable/ReconciliationPayable';
