export { Sample as default } from '@/srceens/Sample/Sample';
