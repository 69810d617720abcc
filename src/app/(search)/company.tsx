import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function ExpressCompanySearchRoute() {
  return <Placeholder name="ExpressCompanySearch" />;
}
