export { CommonSearch as default } from '@/components/Search/CommonSearch';
