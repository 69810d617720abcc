export { ManagePage as default } from '@/srceens/Manage/ManagePage';
