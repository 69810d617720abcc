export { ResetPasswordScreen as default } from '@/srceens/Account/ResetPassword/ResetPasswordScreen';
