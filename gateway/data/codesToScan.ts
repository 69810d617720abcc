import type { Data } from '../platform';
import { caseOrders } from './proofingCases';
import { garmentLabels } from './sampleGarments';

type Code = { code: string; note: string };

/** Printed at the start beside the accounts. A feature whose labels can be scanned adds its own. */
export function codesToScan(data: Data): Code[] {
  const { own, unclaimed } = data(caseOrders);
  const [sku, inStock, lent] = garmentLabels(data);
  return [
    { code: own.proofingCode, note: '打样单，林晓有各种状态的任务' },
    { code: unclaimed.proofingCode, note: '打样单，林晓可领取其中的任务' },
    { code: sku, note: '样衣SKU，多个仓位有库存' },
    { code: inStock, note: '样衣唯一码，在库' },
    { code: lent, note: '样衣唯一码，已借出' },
  ];
}
