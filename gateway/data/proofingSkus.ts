import type { ProofingOrderListItem, ProofingSku } from '@/services/developecenter/proofingOrder';

import { basicData } from './basicData';
import { id, pick, shuffle } from './sample';

/** Size letter and body, as labels name them. */
const sizes: [name: string, shape: string][] = [
  ['S', '155/80A'],
  ['M', '160/84A'],
  ['L', '165/88A'],
  ['XL', '170/92A'],
];

/** A number that an order always gets, for choices about it. */
export const chanceOf = ({ id: orderId }: ProofingOrderListItem) =>
  shuffle(parseInt(orderId.slice(0, 6), 16));

/** The garments that are sewn for a proofing order: one or two sizes in one or two colours. */
export function skusOf(order: ProofingOrderListItem): ProofingSku[] {
  const chance = chanceOf(order);
  const colors = basicData().filter(({ basicDataGroupCodeName }) => {
    return basicDataGroupCodeName === 'Color';
  });
  // The number of a picture picks its colour in the same order.
  const look = Number(/\d+/.exec(order.imgUrl ?? '')?.[0] ?? 0);
  const own = [pick(colors, look), pick(colors, look + 5)].slice(0, 1 + (chance % 2));
  const first = (chance >> 3) % 3;
  return own.flatMap((color, i) =>
    sizes.slice(first, first + 2 - i).map(([sizeName, shapeName], j): ProofingSku => ({
      id: id('proofing sku', order.id, i, j),
      raSkuId: id('sku', order.raId, i, sizeName),
      skuCode: `${order.sampleCode}${String(i + 1).padStart(2, '0')}${sizeName}`,
      colorId: color.id,
      colorCode: `C${String(1 + (look % 12) + i * 5).padStart(3, '0')}`,
      colorName: color.basicDataName,
      sizeCode: sizeName,
      sizeName,
      // Some brands' styles have one cut for all bodies.
      shapeName: chance % 3 === 0 ? '' : shapeName,
      imageUrl: order.imgUrl,
      qty: 1 + ((chance >> (4 + j)) % 3),
    })),
  );
}
