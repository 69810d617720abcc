import type { Data } from '../platform';
import { caseOrders } from './proofingCases';

type Code = { code: string; note: string };

/** Printed at the start beside the accounts. A feature whose labels can be scanned adds its own. */
export function codesToScan(data: Data): Code[] {
  const { own, unclaimed } = data(caseOrders);
  return [
    { code: own.proofingCode, note: '打样单，林晓有各种状态的任务' },
    { code: unclaimed.proofingCode, note: '打样单，林晓可领取其中的任务' },
  ];
}
