export { CustomerProfileDetail as default } from '@/srceens/oms/CustomerProfile/CustomerProfileDetail';
