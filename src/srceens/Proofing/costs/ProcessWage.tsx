import { CostCard } from '@/business/TechPack/CostCard';
import { CostList } from '@/business/TechPack/CostList';
import { formatPrice, ifGiven } from '@/business/TechPack/costTexts';
import { Loaded } from '@/components/Empty/Loaded';
import { Desc } from '@/components/InfoCard/Desc';
import {
  getProofingOrderProcessPriceTabDataProcessOrderId,
  type ProcessPriceItem,
} from '@/services/developecenter/proofingOrder';
import { formatText } from '@/utils/format';
import { useLoad } from '@/utils/useLoad';

import { toFixedNumberFloor } from './toFixedNumberFloor';

/** What each step of making the sample costs. */
export function ProcessWage({ proofingOrderId }: { proofingOrderId: string }) {
  const load = useLoad(
    getProofingOrderProcessPriceTabDataProcessOrderId,
    proofingOrderId ? { processOrderId: proofingOrderId } : null,
  );
  return (
    <Loaded load={load}>
      {(wages) => (
        <CostList
          totals={wages}
          lines={wages?.processPriceList}
          toMoney={toFixedNumberFloor}
          renderLine={(line, index) => <ProcessWageCard line={line} number={index + 1} />}
        />
      )}
    </Loaded>
  );
}

function ProcessWageCard({ line, number }: { line: ProcessPriceItem; number: number }) {
  const { name, position, taxPrice, workingHour, magnification, money } = line;
  return (
    <CostCard title={name} number={number} line={line}>
      <Desc
        span={5}
        options={[
          { label: '部位', value: formatText(position) },
          { label: '含税单价', value: formatPrice(taxPrice) },
          { label: '工时', value: ifGiven(workingHour, (hours) => `${hours}h`) },
          { label: '倍率', value: formatText(magnification) },
          { label: '总金额', value: `¥ ${toFixedNumberFloor(money)}` },
        ]}
      />
    </CostCard>
  );
}
