export { ReportAnomaly as default } from '@/srceens/oms/Reconciliation/ReportAnomaly';
