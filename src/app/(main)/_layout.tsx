export { TabLayout as default } from '@/srceens/Shell/TabLayout';
