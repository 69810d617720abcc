export { Welcome as default } from '@/srceens/Account/signIn/Welcome';
