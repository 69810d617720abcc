export { BasicSetting as default } from '@/srceens/Account/setting/BasicSetting';
