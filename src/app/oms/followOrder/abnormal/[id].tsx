export { ReportException as default } from '@/srceens/oms/FollowOrder/ReportException';
