export { SettingPassWord as default } from '@/srceens/Account/setting/SettingPassWord';
