export { GuidePage as default } from '@/srceens/oms/Guide/GuidePage';
