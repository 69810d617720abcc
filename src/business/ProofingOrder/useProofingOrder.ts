import { postProofingOrderBasicData } from '@/services/developecenter/proofingOrder';
import { useLoad } from '@/utils/useLoad';

/** The record of one proofing order. Tabs that show parts of it share one request. */
export const useProofingOrder = (proofingOrderId: string) =>
  useLoad(postProofingOrderBasicData, { proofingOrderId });
