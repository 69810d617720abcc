export { SampleClothesList as default } from '@/srceens/SampleCirculate/SampleClothesList';
