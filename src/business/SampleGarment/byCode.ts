import {
  postSampleCirculateBatchLendingBySkuCode,
  postSampleCirculateBatchReturnedBySkuCode,
  type SamplePlace,
  type ScannedSample,
} from '@/services/warehousecenter/sampleCirculate';
import { asList } from '@/utils/asList';

import { asNextHolder, asReturner } from './lines';
import { getOwnPerson, type GarmentPerson } from './person';

const pieceOf = ({ skuCode, uniqueCode, templateTypeId }: ScannedSample) => ({
  skuCode,
  uniqueCode,
  templateTypeId,
  quantity: 1,
});

/** A single piece by the codes on its label, for `useHeldActions`. */
export const byCode = {
  passOn: (piece: ScannedSample, person: GarmentPerson) =>
    postSampleCirculateBatchLendingBySkuCode([
      {
        ...pieceOf(piece),
        warehouseId: piece.warehouseId,
        location: piece.location,
        lengUserId: piece.lengUserId,
        ...asNextHolder(person),
      },
    ]),
  giveBack: async (piece: ScannedSample, chosen?: SamplePlace) => {
    const { warehouseId, location } = chosen ?? asList(piece.inventorys)[0] ?? piece;
    const person = await getOwnPerson();
    await postSampleCirculateBatchReturnedBySkuCode([
      { ...pieceOf(piece), warehouseId, location, ...asReturner(person) },
    ]);
  },
};
