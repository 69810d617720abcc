import { Card } from '@/components/Card/Card';
import { Loaded } from '@/components/Empty/Loaded';
import { space } from '@/components/theme';
import { postPayableBillGetPayableBillByNum } from '@/services/financecenter/payableBill';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { BillLines } from './BillLines';

export function ReconciliationDetails({ billNum }: { billNum: string }) {
  const collects = useLoad(postPayableBillGetPayableBillByNum, [billNum], {
    refreshOnReturn: true,
  });
  const lines = asList(collects.data?.billSkuCollects);
  return (
    <Card
      title="对账明细"
      isEmpty={collects.data !== undefined && lines.length === 0}
      cardStyle={{ marginTop: space.s, marginHorizontal: space.m, marginBottom: 0 }}
    >
      <Loaded load={collects}>{() => <BillLines lines={lines} />}</Loaded>
    </Card>
  );
}
