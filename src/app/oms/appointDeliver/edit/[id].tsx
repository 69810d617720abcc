export { AppointDeliverEdit as default } from '@/srceens/oms/AppointDeliver/AppointDeliverEdit';
