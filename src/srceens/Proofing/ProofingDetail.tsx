import { TabbedPage } from '@/components/Layout/TabbedPage';

import { tabsOf } from './tabs';

/** One proofing order. Each tab loads its own part of it when it is first shown. */
export function ProofingDetail(order: { proofingOrderId: string }) {
  return <TabbedPage title="打样单详情" tabs={tabsOf(order)} />;
}
