export { InformationPackage as default } from '@/srceens/oms/InformationPackage/InformationPackage';
