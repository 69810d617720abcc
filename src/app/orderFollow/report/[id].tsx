export { ReportPage as default } from '@/srceens/OrderFollow/ReportPage';
