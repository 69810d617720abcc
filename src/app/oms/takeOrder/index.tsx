export { TakeOrder as default } from '@/srceens/oms/TakeOrder/TakeOrder';
