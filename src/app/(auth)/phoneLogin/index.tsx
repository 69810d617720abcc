export { PhoneLogin as default } from '@/srceens/Account/SignIn/PhoneLogin';
