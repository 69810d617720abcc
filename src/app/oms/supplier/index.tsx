export { CustomerProfilePage as default } from '@/srceens/oms/CustomerProfile/CustomerProfilePage';
