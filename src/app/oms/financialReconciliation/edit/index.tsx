export { InvoiceEditPage as default } from '@/srceens/oms/Reconciliation/InvoiceEditPage';
