import { countWarning, isCount } from '@/business/SampleGarment/count';
import { asNextHolder, asReturner, toLendLine } from '@/business/SampleGarment/lines';
import { ITab, type Tab } from '@/business/SampleGarment/sampleCirculateStore';
import {
  postSampleCirculateBatchLend,
  postSampleCirculateBatchLending,
  postSampleCirculateBatchReturned,
} from '@/services/warehousecenter/sampleCirculate';

import { kinds, type BatchValues } from './batchForm';

type Batch = BatchValues[keyof BatchValues];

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

/** Tells the platform what stands on the screen, which has no fault. */
export function sendBatch(tab: Tab, { person, remark: text, lines }: Batch): Promise<unknown> {
  const { value: id, label: name, kind } = person || { value: '', label: '', kind: 1 as const };
  const somebody = { id, name, kind };
  const remark = text || null;
  if (tab === ITab.LEND) {
    return postSampleCirculateBatchLend(
      lines.map((line) => ({ ...toLendLine(line, line, Number(line.count), somebody), remark })),
    );
  }
  const pieces = lines.map(({ ids, count }) => ({
    ids: ids.slice(0, Number(count)),
    quantity: Number(count),
    remark,
  }));
  if (tab === ITab.SUBTENANCY) {
    return postSampleCirculateBatchLending(
      pieces.map((line) => ({ ...line, ...asNextHolder(somebody) })),
    );
  }
  return postSampleCirculateBatchReturned(
    pieces.map((line, index) => ({
      ...line,
      ...asReturner(somebody),
      warehouseId: lines[index].warehouseId,
      location: lines[index].location,
    })),
  );
}
