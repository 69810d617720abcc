export { LogOutAccount as default } from '@/srceens/Account/Setting/LogOutAccount';
