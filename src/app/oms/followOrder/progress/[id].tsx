export { ReportProgress as default } from '@/srceens/oms/FollowOrder/ReportProgress';
