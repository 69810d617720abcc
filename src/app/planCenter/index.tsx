export { InternalAuditList as default } from '@/srceens/PlanCenter/InternalAuditList';
