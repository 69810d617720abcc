export { Modal as default } from '@/srceens/Shell/Modal';
