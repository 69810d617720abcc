export { HomePage as default } from '@/srceens/Message/HomePage';
