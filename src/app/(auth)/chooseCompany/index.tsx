import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function ChooseCompanyRoute() {
  return <Placeholder name="ChooseCompany" />;
}
