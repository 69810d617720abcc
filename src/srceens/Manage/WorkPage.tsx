import { Empty } from '@/components/Empty/Empty';
import { Layout } from '@/components/Layout/Layout';

export function WorkPage() {
  return (
    <Layout hideHeader scroll={false}>
      <Empty content="还未有此功能..." />
    </Layout>
  );
}
