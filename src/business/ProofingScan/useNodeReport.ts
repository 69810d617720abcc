import { useIsFocused } from 'expo-router';
import { useState } from 'react';

import { Toast } from '@/components/Toast/Toast';
import { proofingScanStore } from '@/store/proofingScanStore';
import { LostReply, tellStale } from '@/utils/changes';
import { useHasLeft } from '@/utils/useHasLeft';
import { useSubmit } from '@/utils/useSubmit';

import { IProgress } from './progress';
import { reportNode, type NodeReport } from './reportNode';

/**
 * What a button on a node or a task does, with the questions around it: `ReportDialogs` draws them.
 * `onDone` gets what was accepted. A completion is refused while other nodes have to come first.
 * `closeChoice` closes the sheet in which SKUs were picked. It is called when a reply was lost, since they may be
 * reported all the same.
 */
export function useNodeReport(onDone: (change: NodeReport) => unknown, closeChoice?: () => void) {
  const [asked, setAsked] = useState<NodeReport | null>(null);
  const [refused, setRefused] = useState<{ change: NodeReport; reason: string } | null>(null);
  const hasLeft = useHasLeft(useIsFocused());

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
    if (!isRefused) {
      setRefused(null);
      await onDone(change);
      return;
    }
    const reason = reasonOf(change, names);
    setRefused({ change, reason });
    // The dialog is gone with the page or the sheet.
    if (hasLeft.current) Toast({ message: reason, duration: 4000 });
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

const reasonOf = ({ nodeName }: NodeReport, names: string[]) =>
  `暂不能完成【${nodeName ?? ''}】，因为前置任务${names.map((name) => `【${name}】`).join()}尚未完成，您可以先暂停此任务`;
