export { PrivacyAgreement as default } from '@/srceens/Account/Agreement/PrivacyAgreement';
