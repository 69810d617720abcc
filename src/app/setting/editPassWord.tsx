export { EditPassWord as default } from '@/srceens/Account/setting/EditPassWord';
