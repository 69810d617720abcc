import type { Data } from '../platform';
import { productionOf } from './production';
import type { OrderedStyle, PurchaseOrder } from './purchaseOrders';
import { at, id, shuffle } from './sample';

/** Trouble that the maker has reported with an ordered style. */
export type ProductionException = {
  id: string;
  /** Null where all of the order is concerned. */
  nodeId: string | null;
  creationTime: string;
  creatorName: string;
  typeDesc: string;
  reason: string;
  filePaths: string[];
  isSolved: boolean;
};

export const exceptionTypes: Record<string, string | undefined> = {
  1: '延期申请',
  2: '自然灾害',
  3: '工厂罢工',
  4: '停产整顿',
  5: '其他',
};

const exceptions = () => new Map<string, ProductionException[]>();

/** The newest first. The list is there to be changed. */
export function exceptionsOf(data: Data, order: PurchaseOrder, line: OrderedStyle) {
  const known = data(exceptions).get(line.id) ?? firstExceptions(data, order, line);
  data(exceptions).set(line.id, known);
  return known;
}

function firstExceptions(
  data: Data,
  order: PurchaseOrder,
  line: OrderedStyle,
): ProductionException[] {
  const chance = shuffle(parseInt(line.id.slice(0, 6), 16)) % 5;
  const node = productionOf(data, order, line).find(
    ({ isCompleted, actualBeginTime }) => !isCompleted && actualBeginTime !== null,
  );
  const solved: ProductionException = {
    id: id('solved exception', line.id),
    nodeId: null,
    creationTime: at(-6, '10:20'),
    creatorName: '黄美玲',
    typeDesc: '其他',
    reason: '主唛晚到两天，已用备用主唛先行生产。',
    filePaths: [],
    isSolved: true,
  };
  if (chance > 1 || order.status !== 2) return [];
  if (!node) return [solved];
  const open: ProductionException = {
    id: id('open exception', line.id),
    nodeId: node.id,
    creationTime: at(-1, '15:45'),
    creatorName: '陈国栋',
    typeDesc: '延期申请',
    reason: '面料色牢度复检未过，等染厂回修，预计晚三天。',
    filePaths: line.style.imgUrl ? [line.style.imgUrl] : [],
    isSolved: false,
  };
  return chance === 0 ? [open] : [open, solved];
}
