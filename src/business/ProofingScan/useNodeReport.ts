import { useState } from 'react';

import { proofingScanStore } from '@/store/proofingScanStore';
import { LostReply, tellStale } from '@/utils/changes';
import { useSubmit } from '@/utils/useSubmit';

import { IProgress } from './progress';
import { reportNode, type NodeReport } from './reportNode';

/**
 * What a button on a node or a task does, with the questions around it: `ReportDialogs` draws them.
 * `onDone` is told what the platform has taken; a completion that others stand in the way of is none.
 * `closeChoice` closes the sheet in which its parts were picked, for when they may be done without a reply.
 */
export function useNodeReport(onDone: (change: NodeReport) => unknown, closeChoice?: () => void) {
  const [asked, setAsked] = useState<NodeReport | null>(null);
  const [refused, setRefused] = useState<{ change: NodeReport; names: string[] } | null>(null);

  const report = useSubmit(async (change: NodeReport) => {
    const names = await reportNode(change).catch((failure: unknown) => {
      if (failure instanceof LostReply) {
        closeChoice?.();
        void proofingScanStore.getState().getProofingDetail().catch(tellStale);
      }
      throw failure;
    });
    const isRefused = change.progress === IProgress.COMPLETED && names.length > 0;
    setAsked(null);
    setRefused(isRefused ? { change, names } : null);
    if (!isRefused) await onDone(change);
  });
  return {
    report,
    /** Reports a completion once it is confirmed. */
    askToFinish: setAsked,
    dialogs: {
      asked,
      refused,
      report,
      onClose: () => {
        setAsked(null);
        setRefused(null);
      },
    },
  };
}
