import { router } from 'expo-router';

import { Toast } from '@/components/Toast/Toast';
import { proofingScanStore } from '@/store/proofingScanStore';

let lastScan = 0;

/**
 * Leads to what a scanned code stands for: the user's own tasks on the order, else the order's
 * progress. Only the last of several scans leads anywhere.
 */
export async function followScan(barCode: string, openProgress: () => void): Promise<void> {
  if (!barCode) return;
  lastScan += 1;
  const scan = lastScan;
  const waiting = Toast.loading({ message: '查询中', duration: 0 });
  try {
    const detail = await proofingScanStore.getState().getProofingDetail(barCode);
    if (scan !== lastScan) return;
    if (!detail?.archiveDto?.raCode) {
      Toast.warn('打样编码不存在');
      return;
    }
    const isMyTask = Boolean(detail.isMyTask);
    proofingScanStore.setState({ isCloseProgressModal: !isMyTask });
    if (isMyTask) router.push({ pathname: '/proofing/myTask/[id]', params: { id: barCode } });
    else openProgress();
  } catch (failure) {
    if (scan === lastScan) Toast(failure as string);
  } finally {
    waiting.clear();
  }
}
