export { ApplyPage as default } from '@/srceens/Workbench/ApplyPage';
