export { FollowOrderDetail as default } from '@/srceens/oms/FollowOrder/FollowOrderDetail';
