import { router } from 'expo-router';

import { Empty } from '@/components/Empty/Empty';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';

/** Stands in for a screen that is not built yet, and says which one. */
export function Placeholder({ name }: { name: string }) {
  return (
    <Layout leftExtra={router.canGoBack() && <BackIcon />} centerExtra={name} scroll={false}>
      <Empty content="此页面尚未开放" />
    </Layout>
  );
}
