export { PhoneLogin as default } from '@/srceens/Account/signIn/PhoneLogin';
