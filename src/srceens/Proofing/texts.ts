import type { ProofingOrder, ProofingSku } from '@/services/developecenter/proofingOrder';
import { withCode } from '@/utils/text';

export function supplierText({ supplierCode, supplierName }: ProofingOrder): string {
  if (supplierCode && supplierName) return `[${supplierCode}]${supplierName}`;
  return supplierCode || supplierName || '-';
}

/** "[M]黑色/M170/92A": the code is that of the size, and the shape follows without a mark. */
export function colorAndSize({ sizeCode, colorName, sizeName, shapeName }: Partial<ProofingSku>) {
  const name = [colorName, sizeName].filter(Boolean).join('/');
  return withCode(sizeCode, name) + (shapeName ?? '') || '-';
}
