export { More as default } from '@/srceens/News/More';
