import { Layout } from '@/components/Layout/Layout';

export function ChooseCompany() {
  return <Layout />;
}
