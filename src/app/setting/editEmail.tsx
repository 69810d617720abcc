export { EditEmail as default } from '@/srceens/Account/setting/EditEmail';
