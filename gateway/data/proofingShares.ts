import type {
  AssignedSample,
  ProofingOrderListItem,
  SkuQty,
} from '@/services/developecenter/proofingOrder';

import type { Data } from '../platform';
import { brand, userId } from './people';
import { chanceOf, skusOf } from './proofingSkus';
import { pick } from './sample';

/** Who works on an order. */
type Assignment = {
  /** By group: 0 materials to 5 sewing. */
  groups: Map<number, string[]>;
  /** What each of the sewers makes. */
  samples: AssignedSample[];
};

const assignments = () => new Map<string, Assignment>();

/** The assignment of an order, to read and to change. Orders past their first step are assigned. */
export function assignmentOf(data: Data, order: ProofingOrderListItem): Assignment {
  const known = data(assignments).get(order.id) ?? firstAssignment(order);
  data(assignments).set(order.id, known);
  return known;
}

function firstAssignment(order: ProofingOrderListItem): Assignment {
  const state = order.proofingState ?? 0;
  if (state < 2 || state === 17) return { groups: new Map(), samples: [] };
  const chance = chanceOf(order);
  const sewers = chance % 2 === 0 ? ['罗敏', '方圆'] : [pick(['罗敏', '方圆'], chance >> 1)];
  const ids = sewers.map((name) => userId(brand, name));
  return {
    groups: new Map([
      [1, [userId(brand, '江一帆')]],
      [5, ids],
    ]),
    samples: sewers.map((linkName, i) => ({
      linkId: ids[i],
      linkName,
      orders: [
        {
          proofingOrderId: order.id,
          skuQtys: toShares(order).map((sku, j) => ({
            ...sku,
            // Shared by turns where two sew.
            qty: sewers.length === 1 || j % 2 === i ? sku.qty : 0,
          })),
        },
      ],
    })),
  };
}

export const toShares = (order: ProofingOrderListItem): (SkuQty & { skuId: string })[] =>
  skusOf(order).map(({ id, colorName, sizeName, shapeName, qty }) => ({
    skuId: id,
    colorName,
    sizeName,
    shapeName,
    qty: qty ?? 0,
  }));
