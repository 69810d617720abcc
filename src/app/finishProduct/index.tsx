export { FinishProduct as default } from '@/srceens/FinishProduct/FinishProduct';
