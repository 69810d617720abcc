export { ChooseCompany as default } from '@/srceens/Account/SignIn/ChooseCompany';
