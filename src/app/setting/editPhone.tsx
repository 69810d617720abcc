export { EditPhone as default } from '@/srceens/Account/Setting/EditPhone';
