export { SampleQualityList as default } from '@/srceens/OtherQualityCheck/SampleQualityList';
