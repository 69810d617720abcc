export { ReturnGoods as default } from '@/srceens/oms/ReturnGoods/ReturnGoods';
