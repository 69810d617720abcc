export { BasicSetting as default } from '@/srceens/Account/Setting/BasicSetting';
