import type { ProofingOrderListItem, ProofingSku } from '@/services/developecenter/proofingOrder';

import { versionOf } from './proofingVersions';
import { id, shuffle } from './sample';
import { skusOfStyle } from './styleSkus';

/**
 * A random-looking number that is always the same for an order. It decides what the sample data leaves to chance.
 */
export const chanceOf = ({ id: orderId }: ProofingOrderListItem) =>
  shuffle(parseInt(orderId.slice(0, 6), 16));

/** The garments that are sewn for a proofing order: one or two sizes in one or two colours. */
export function skusOf(order: ProofingOrderListItem): ProofingSku[] {
  const version = versionOf(order);
  if (version) return version.qtys;
  const chance = chanceOf(order);
  const { raId, sampleCode, imgUrl } = order;
  const skus = skusOfStyle({ id: raId, code: sampleCode ?? '', imgUrl: imgUrl ?? '' });
  const colors = [...new Set(skus.map(({ colorCode }) => colorCode))].slice(0, 1 + (chance % 2));
  const first = (chance >> 3) % 3;
  return colors.flatMap((color, i) =>
    skus
      .filter(({ colorCode }) => colorCode === color)
      .slice(first, first + 2 - i)
      .map(({ id: raSkuId, code: skuCode, ...sku }, j): ProofingSku => ({
        ...sku,
        id: id('proofing sku', order.id, i, j),
        raSkuId,
        skuCode,
        imageUrl: imgUrl,
        qty: 1 + ((chance >> (4 + j)) % 3),
      })),
  );
}
