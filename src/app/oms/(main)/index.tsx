export { OmsHomePage as default } from '@/srceens/oms/Home/OmsHomePage';
