import {
  postSampleCirculateBatchLending,
  postSampleCirculateBatchReturned,
  type SampleCirculateRecord,
  type SamplePlace,
} from '@/services/warehousecenter/sampleCirculate';

import { toReturnLine, toSublendLine } from './lines';
import type { GarmentPerson } from './person';

/** One garment by its circulation record, for `useHeldActions` and lists. */
export const byRecord = {
  passOn: (record: Pick<SampleCirculateRecord, 'id'>, person: GarmentPerson, quantity?: 1) =>
    postSampleCirculateBatchLending([{ ...toSublendLine(record, person), quantity }]),
  giveBack: (record: SampleCirculateRecord, place: SamplePlace = record) =>
    postSampleCirculateBatchReturned([toReturnLine(record, place)]),
};
