export { EditPassWord as default } from '@/srceens/Account/Setting/EditPassWord';
