export { OrderFollowDetail as default } from '@/srceens/OrderFollow/OrderFollowDetail';
