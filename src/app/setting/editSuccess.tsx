export { EditSuccess as default } from '@/srceens/Account/Setting/ResultPages';
