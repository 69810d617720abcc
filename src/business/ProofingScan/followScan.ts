import { router } from 'expo-router';
import type { RefObject } from 'react';

import type { HomeScanHandle } from '@/business/SampleGarment/HomeScan';
import { Toast } from '@/components/Toast/Toast';
import { getSampleCirculateByBarCode } from '@/services/warehousecenter/sampleCirculate';
import { proofingScanStore } from '@/store/proofingScanStore';
import { dataOf } from '@/utils/request';

import type { ProgressModalHandle } from './ProgressModal';

let lastScan = 0;

type Page = {
  /** Whether it is in front. */
  isFocused: () => boolean;
  progress: RefObject<ProgressModalHandle | null>;
  garment: RefObject<HomeScanHandle | null>;
};

/**
 * Leads to what a scanned code stands for: the user's own tasks on an order, else the order's progress,
 * or a sample garment. Leads nowhere if another code was scanned since, or if the page was left.
 */
export async function followScan(barCode: string, page: Page): Promise<void> {
  if (!barCode) return;
  lastScan += 1;
  const scan = lastScan;
  const isAwaited = () => scan === lastScan && page.isFocused();
  const waiting = Toast.loading({ message: '查询中', duration: 0 });
  try {
    const detail = await proofingScanStore.getState().getProofingDetail(barCode);
    if (!isAwaited()) return;
    if (!detail?.archiveDto?.raCode) {
      const res = dataOf(await getSampleCirculateByBarCode({ barCode }));
      if (!isAwaited()) return;
      if (res?.skuCode) page.garment.current?.open({ res, barCode });
      else Toast.warn('打样编码不存在');
      return;
    }
    const isMyTask = Boolean(detail.isMyTask);
    proofingScanStore.setState({ isCloseProgressModal: !isMyTask });
    if (isMyTask) router.push({ pathname: '/proofing/myTask/[id]', params: { id: barCode } });
    else page.progress.current?.open();
  } catch (failure) {
    if (isAwaited()) Toast(failure as string);
  } finally {
    waiting.clear();
  }
}
