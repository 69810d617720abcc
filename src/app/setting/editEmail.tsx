export { EditEmail as default } from '@/srceens/Account/Setting/EditEmail';
