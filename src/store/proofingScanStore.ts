import {
  getProofingOrderProofingOrderNodeByCode,
  type ProofingScanDetail,
} from '@/services/developecenter/proofingOrder';
import { isWithoutData } from '@/utils/request';

import { createPersonalStore } from './personal';

type ProofingScanState = {
  /** The proofing code that was scanned last. */
  barCode: string;
  /** The order that the last look-up found. */
  scanDetail: ProofingScanDetail | null;
  /**
   * The last scan found no task of the user and opened the progress sheet. The sheet gives way to the
   * user's tasks as soon as there is one.
   */
  isCloseProgressModal: boolean;
  /** Looks `barCode` up. */
  getProofingDetail: () => Promise<ProofingScanDetail | null>;
};

export const proofingScanStore = createPersonalStore<ProofingScanState>((set, get) => ({
  barCode: '',
  scanDetail: null,
  isCloseProgressModal: false,
  getProofingDetail: async () => {
    const { barCode } = get();
    const reply = await getProofingOrderProofingOrderNodeByCode({ barCode });
    const scanDetail = isWithoutData(reply) ? null : reply;
    // Another code may have been scanned in the meantime.
    if (get().barCode === barCode) set({ scanDetail });
    return scanDetail;
  },
}));
