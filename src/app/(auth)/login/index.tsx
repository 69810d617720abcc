export { Login as default } from '@/srceens/Account/SignIn/Login';
