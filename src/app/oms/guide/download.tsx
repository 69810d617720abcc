export { DownloadPage as default } from '@/srceens/oms/Guide/DownloadPage';
