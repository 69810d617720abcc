export { ResetPasswordScreen as default } from '@/srceens/Account/resetPassword/ResetPasswordScreen';
