export { SignAccount as default } from '@/srceens/Account/signUp/SignAccount';
