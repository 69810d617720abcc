export { Menu as default } from '@/srceens/Workbench/Menu';
