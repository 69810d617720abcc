export { SearchDetail as default } from '@/srceens/oms/DeliveryTasks/SearchDetail';
