export { Edit as default } from '@/srceens/SampleCirculate/batch/Edit';
