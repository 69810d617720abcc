export { EditSuccess as default } from '@/srceens/Account/setting/ResultPages';
