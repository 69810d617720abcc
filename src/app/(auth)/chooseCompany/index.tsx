export { ChooseCompany as default } from '@/srceens/Account/signIn/ChooseCompany';
