import type { AssignSample, SkuQty } from '@/services/developecenter/proofingOrder';
import type { StaffOption } from '@/services/permissioncenter/amVirtualOrg';

/** Quantities that were typed. */
export type Typed = Record<string, string>;

/** The key of a typed quantity: the places of the person and of the SKU in their lists. */
export const placeOf = (person: number, sku: number) => `${person}/${sku}`;

/** A row for each person, with 0 pieces of every SKU. One person alone makes all pieces, and needs no row. */
export function emptySamples(
  staff: StaffOption[],
  skus: SkuQty[],
  proofingOrderId: string,
): AssignSample[] {
  if (staff.length < 2) return [];
  const skuQtys = skus.map((sku) => ({ ...sku, qty: '0' }));
  return staff.map(({ value: linkId }) => ({ linkId, orders: [{ proofingOrderId, skuQtys }] }));
}

export const skusOf = ({ orders }: AssignSample): SkuQty[] => orders?.[0]?.skuQtys ?? [];

export function withTyped<Sample extends AssignSample>(samples: Sample[], typed: Typed): Sample[] {
  return samples.map((sample, person) => ({
    ...sample,
    orders: sample.orders?.map((order) => ({
      ...order,
      skuQtys: order.skuQtys?.map((sku, i) => ({
        ...sku,
        qty: typed[placeOf(person, i)] ?? sku.qty,
      })),
    })),
  }));
}
