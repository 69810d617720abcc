export { OmsWorkPage as default } from '@/srceens/oms/Home/OmsWorkPage';
