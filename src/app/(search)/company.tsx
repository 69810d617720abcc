export { ExpressCompanySearch as default } from '@/components/Search/ExpressCompanySearch';
