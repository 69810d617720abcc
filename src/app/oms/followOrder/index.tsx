export { FollowOrder as default } from '@/srceens/oms/FollowOrder/FollowOrder';
