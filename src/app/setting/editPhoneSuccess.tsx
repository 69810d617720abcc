export { EditPhoneSuccess as default } from '@/srceens/Account/Setting/ResultPages';
