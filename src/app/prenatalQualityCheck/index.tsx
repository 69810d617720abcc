export { PrenatalQualityCheck as default } from '@/srceens/OtherQualityCheck/PrenatalQualityCheck';
