import { reportedText } from '@/business/ProofingScan/progress';
import type { NodeReport } from '@/business/ProofingScan/reportNode';
import { useNodeReport } from '@/business/ProofingScan/useNodeReport';
import { Toast } from '@/components/Toast/Toast';
import type { MyTaskDto } from '@/services/developecenter/proofingOrder';
import { proofingScanStore } from '@/store/proofingScanStore';
import { tellStale } from '@/utils/changes';

import { remarkOf } from './remarkOf';

/** Reports on one of the user's tasks, together with its remark, and loads the tasks anew. */
export function useTaskReport(task: MyTaskDto, onDone?: () => void) {
  const { id, nodeName, poNodeId, reportId } = task;
  const reports = useNodeReport(async ({ progress, remark }) => {
    Toast.success(reportedText[progress]);
    onDone?.();
    const { getProofingDetail, changeRemarkListValue } = proofingScanStore.getState();
    if (!(await getProofingDetail().catch(tellStale))) return;
    // The platform's remark takes the place of the one that was sent, unless it was typed on.
    const { remarkListValue } = proofingScanStore.getState();
    if (remarkListValue[id] === remark) changeRemarkListValue(undefined, id);
  }, onDone);
  return {
    ...reports,
    /** For this task, and for other SKUs of it. */
    toReport: (progress: number, others: string[] = []): NodeReport => ({
      nodeName,
      poNodeId,
      reportIds: reportId ? [reportId, ...others] : others,
      progress,
      remark: remarkOf(task, proofingScanStore.getState()),
    }),
  };
}
