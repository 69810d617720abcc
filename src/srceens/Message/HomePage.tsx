import { Layout } from '@/components/Layout/Layout';
import { ScanHeader } from '@/business/ProofingScan/ScanHeader';

import { MessageTab } from './MessageTab';
import { useNewMessages } from './useNewMessages';

/** The first screen after the sign-in: what others have written, and the way to scan an order. */
export function HomePage() {
  useNewMessages();
  return (
    <Layout hideHeader transparentBack scroll={false}>
      <ScanHeader />
      <MessageTab />
    </Layout>
  );
}
