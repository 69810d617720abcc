export { ApplyForPaymentSuccess as default } from '@/srceens/Payable/payment/ApplyForPaymentSuccess';
