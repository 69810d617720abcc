export { CalendarPage as default } from '@/srceens/oms/DeliveryTasks/CalendarPage';
