export { LogOutAccount as default } from '@/srceens/Account/setting/LogOutAccount';
