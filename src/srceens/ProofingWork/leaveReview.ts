import { router } from 'expo-router';

import { proofingScanStore } from '@/store/proofingScanStore';
import { goBack } from '@/utils/goBack';

/** The scanned order is on the home: a review of it leads back there. Any other was opened from a page. */
export function leaveReview(proofingOrderId: string): void {
  const { scanDetail } = proofingScanStore.getState();
  if (scanDetail?.archiveDto?.poId !== proofingOrderId) goBack();
  else router.dismissTo({ pathname: '/', params: { flag: 'openScan' } });
}
