export { Supplier as default } from '@/srceens/Supplier/Supplier';
