export { Login as default } from '@/srceens/Account/signIn/Login';
