export { SignAccount as default } from '@/srceens/Account/SignUp/SignAccount';
