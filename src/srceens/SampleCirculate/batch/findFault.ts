import { countWarning, isCount } from '@/business/SampleGarment/count';
import { ITab, type Tab } from '@/business/SampleGarment/states';

import { kinds, type Batch } from './batchForm';

const tooMany = { [ITab.RETURN]: '超出最大待还数量', [ITab.SUBTENANCY]: '超出最大持有数量' };

/** The first thing that speaks against sending a batch, in the words of a message. */
export function findFault(tab: Tab, { person, lines }: Batch): string | undefined {
  const { verb, person: role } = kinds[tab];
  if (!person || !person.value) return `请选择${role}`;
  if (lines.length === 0) return `请选择${verb}明细`;
  if (!lines.every(({ count }) => isCount(count))) return countWarning;
  if (tab === ITab.LEND) return undefined;
  if (lines.some(({ count, ids }) => Number(count) > ids.length)) return tooMany[tab];
  const own = tab === ITab.SUBTENANCY && lines.find((line) => line.lengUserId === person.value);
  return own ? `${own.sampleCode}借出人是自己，无需转借` : undefined;
}
