export { Welcome as default } from '@/srceens/Account/SignIn/Welcome';
