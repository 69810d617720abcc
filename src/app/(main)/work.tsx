export { WorkPage as default } from '@/srceens/Manage/WorkPage';
