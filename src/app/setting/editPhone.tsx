export { EditPhone as default } from '@/srceens/Account/setting/EditPhone';
