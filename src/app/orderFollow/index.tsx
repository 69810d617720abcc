export { OrderFollow as default } from '@/srceens/OrderFollow/OrderFollow';
