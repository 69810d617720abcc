export { UnmatchedPage as default } from '@/srceens/Shell/UnmatchedPage';
