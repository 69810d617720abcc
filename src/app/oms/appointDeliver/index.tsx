export { AppointDeliver as default } from '@/srceens/oms/AppointDeliver/AppointDeliver';
