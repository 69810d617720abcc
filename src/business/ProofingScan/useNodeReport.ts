import { useState } from 'react';

import { useSubmit } from '@/utils/useSubmit';

import { IProgress } from './progress';
import { reportNode, type NodeReport } from './reportNode';

/**
 * What a button on a node or a task does, with the questions around it: `ReportDialogs` draws them.
 * `onDone` is told what the platform has taken; a completion that others stand in the way of is none.
 */
export function useNodeReport(onDone: (report: NodeReport) => unknown) {
  const [asked, setAsked] = useState<NodeReport | null>(null);
  const [refused, setRefused] = useState<{ report: NodeReport; names: string[] } | null>(null);

  const send = async (report: NodeReport) => {
    const names = await reportNode(report);
    const isRefused = report.progress === IProgress.COMPLETED && names.length > 0;
    setAsked(null);
    setRefused(isRefused ? { report, names } : null);
    if (!isRefused) await onDone(report);
  };
  return {
    report: useSubmit(send),
    /** Reports a completion once it is confirmed. */
    askToFinish: setAsked,
    dialogs: {
      asked,
      refused,
      send,
      onClose: () => {
        setAsked(null);
        setRefused(null);
      },
    },
  };
}
