export { PrivacyAgreement as default } from '@/srceens/Account/agreement/PrivacyAgreement';
