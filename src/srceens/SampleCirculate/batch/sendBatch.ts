import { asNextHolder, asReturner, toLendLine } from '@/business/SampleGarment/lines';
import { ITab, type Tab } from '@/business/SampleGarment/states';
import {
  postSampleCirculateBatchLend,
  postSampleCirculateBatchLending,
  postSampleCirculateBatchReturned,
} from '@/services/warehousecenter/sampleCirculate';

import { toPerson, type Batch, type PersonFieldValue } from './batchForm';

/** Lends, returns or passes on the garments of a batch in which `findFault` has found no fault. */
export function sendBatch(tab: Tab, batch: Batch): Promise<unknown> {
  const { lines } = batch;
  const person = toPerson(batch.person as PersonFieldValue);
  const remark = batch.remark || null;
  if (tab === ITab.LEND) {
    return postSampleCirculateBatchLend(
      lines.map((line) => ({ ...toLendLine(line, line, Number(line.count), person), remark })),
    );
  }
  const pieces = lines.map(({ ids, count }) => ({
    ids: ids.slice(0, Number(count)),
    quantity: Number(count),
    remark,
  }));
  if (tab === ITab.SUBTENANCY) {
    return postSampleCirculateBatchLending(
      pieces.map((line) => ({ ...line, ...asNextHolder(person) })),
    );
  }
  return postSampleCirculateBatchReturned(
    pieces.map((line, index) => ({
      ...line,
      ...asReturner(person),
      warehouseId: lines[index].warehouseId,
      location: lines[index].location,
    })),
  );
}
