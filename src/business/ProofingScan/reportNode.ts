import {
  postProofingOrderProofingOrderNodeReport,
  type NodeReportRequest,
} from '@/services/developecenter/proofingOrder';
import { proofingScanStore } from '@/store/proofingScanStore';
import { asList } from '@/utils/asList';

import { reportActs } from './progress';

/** A change of state of a node of the scanned order, or of the parts that somebody has of it. */
export type NodeReport = Omit<NodeReportRequest, 'proofingOrderId'> & { nodeName: string | null };

/**
 * Sends a report. If a completion was refused, this resolves to the names of the nodes that have to be
 * completed before.
 */
export async function reportNode({ nodeName: _name, ...report }: NodeReport): Promise<string[]> {
  const proofingOrderId = proofingScanStore.getState().scanDetail?.archiveDto?.poId;
  if (!proofingOrderId) throw '打样编码不存在';
  const does = reportActs[report.progress];
  return asList(
    await postProofingOrderProofingOrderNodeReport({ proofingOrderId, ...report }, { does }),
  );
}
