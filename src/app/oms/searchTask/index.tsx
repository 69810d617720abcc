export { SearchTask as default } from '@/srceens/oms/DeliveryTasks/SearchTask';
