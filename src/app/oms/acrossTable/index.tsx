export { AcrossTablePage as default } from '@/srceens/oms/AcrossTable/AcrossTablePage';
