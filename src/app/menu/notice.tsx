export { NoticeMenu as default } from '@/srceens/News/NoticeMenu';
