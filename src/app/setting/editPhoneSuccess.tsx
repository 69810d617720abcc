export { EditPhoneSuccess as default } from '@/srceens/Account/setting/ResultPages';
