export { together } from '@/utils/together';
