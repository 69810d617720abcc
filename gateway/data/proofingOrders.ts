import type { ProofingOrderListItem } from '@/services/developecenter/proofingOrder';

import type { Data } from '../platform';
import { brand, type User } from './people';
import { at, id, pick, shuffle } from './sample';
import { originOf } from './sampleArchives';
import { hardStyles, styles } from './styles';

export const states =
  '未开始 已开始 版开始 物料已交 版好等料齐 料齐等版 版好料齐 等待唛架 唛架完成 等待纸样 纸样完成 等待裁剪 裁剪完成 等待样衣 部分样衣交付 样衣完成 样衣已审 已作废'.split(
    ' ',
  );

/** The brand's, which nobody else sees. */
export const proofingOrdersOf = (data: Data, { tenant }: User): ProofingOrderListItem[] =>
  tenant === brand ? data(proofingOrders) : [];

/** The newest audited order for a sample of the style. What is written there holds for the goods, too. */
export const writtenOrderOf = (data: Data, styleId: string): ProofingOrderListItem | undefined =>
  data(proofingOrders).find(
    ({ raId, auditState, sampleCode }) =>
      raId === styleId && auditState === 3 && sampleCode !== hardStyles.bare,
  );

const perDay = 9;

/** Nine a day, the newest first: young orders are at their first steps, old ones are done. */
export function proofingOrders(): ProofingOrderListItem[] {
  const samples = styles();
  return Array.from({ length: 5000 }, (_, i) => {
    const chance = shuffle(i);
    const age = 1 + Math.floor(i / perDay);
    const place = i % perDay;
    const creationTime = at(-age, `${17 - place}:${10 + (chance % 50)}`.padStart(5, '0'));
    const { auditState, proofingState } = progress(i, age, chance);
    const style = pick(samples, i * 7);
    return {
      id: id('proofing order', i),
      raId: style.id,
      proofingCode: `DY${creationTime.slice(2, 10).replaceAll('-', '')}${String(perDay - place).padStart(3, '0')}`,
      templateType: pick(['初样', '复样', '产前样', '销售样', '初样'], chance >> 5),
      supplierId: originOf(style).supplierId,
      sampleCode: style.code,
      sampleName: style.name,
      imgUrl: style.imgUrl,
      designer: style.designer,
      creationTime,
      proofingState,
      proofingStateValue: states[proofingState],
      auditState,
    };
  });
}

/** Nothing starts before the order is audited (3). */
function progress(i: number, age: number, chance: number) {
  if (i % 31 === 17) return { auditState: 7, proofingState: 17 };
  if (i % 23 === 11) return { auditState: 4, proofingState: 0 };
  if (age < 4 && chance % 4 < 2) return { auditState: pick([0, 2], chance), proofingState: 0 };
  return { auditState: 3, proofingState: Math.min(16, (age >> 1) + (chance % 5)) };
}
