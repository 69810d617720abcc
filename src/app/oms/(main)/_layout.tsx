export { OmsTabLayout as default } from '@/srceens/Shell/OmsTabLayout';
