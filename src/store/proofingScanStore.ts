import {
  getProofingOrderProofingOrderNodeByCode,
  type ProofingScanDetail,
} from '@/services/developecenter/proofingOrder';
import { dataOf } from '@/utils/request';

import { createPersonalStore } from './personal';

type ProofingScanState = {
  /** The proofing code that was scanned last. */
  barCode: string;
  /** What the last look-up found. */
  scanDetail: ProofingScanDetail | null;
  /** The code that it belongs to, also while another one is looked up. */
  shownCode: string;
  /** What was typed for the tasks of the order since they were loaded, by the task's id. */
  remarkListValue: Record<string, string | undefined>;
  /**
   * The last scan found no task of the user and opened the progress sheet. The sheet gives way to the
   * user's tasks as soon as there is one.
   */
  isCloseProgressModal: boolean;
  /** Looks a code up: again the one that is shown, unless told otherwise. */
  getProofingDetail: (barCode?: string) => Promise<ProofingScanDetail | null>;
  /** Without a value the task has the remark that the platform holds. */
  changeRemarkListValue: (value: string | undefined, taskId: string) => void;
};

export const proofingScanStore = createPersonalStore<ProofingScanState>((set, get) => {
  let asked = 0;
  let answered = 0;
  return {
    barCode: '',
    scanDetail: null,
    shownCode: '',
    remarkListValue: {},
    isCloseProgressModal: false,
    getProofingDetail: async (barCode = get().barCode) => {
      asked += 1;
      const question = asked;
      set({ barCode });
      try {
        const scanDetail = dataOf(await getProofingOrderProofingOrderNodeByCode({ barCode }));
        // Another code may have been scanned in the meantime, or a later answer been faster.
        if (get().barCode === barCode && question > answered) {
          answered = question;
          const isSame = barCode === get().shownCode;
          set({ scanDetail, shownCode: barCode, ...(!isSame && { remarkListValue: {} }) });
        }
        return scanDetail;
      } catch (failure) {
        if (get().barCode === barCode) set({ barCode: get().shownCode });
        throw failure;
      }
    },
    changeRemarkListValue: (value, taskId) =>
      set(({ remarkListValue }) => ({ remarkListValue: { ...remarkListValue, [taskId]: value } })),
  };
});
