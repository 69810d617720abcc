export { SettingPassWord as default } from '@/srceens/Account/Setting/SettingPassWord';
