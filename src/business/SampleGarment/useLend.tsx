import { useRef } from 'react';

import { Toast } from '@/components/Toast/Toast';
import {
  postSampleCirculateBatchLend,
  type SampleStockPlace,
  type ScannedSample,
} from '@/services/warehousecenter/sampleCirculate';
import { asList } from '@/utils/asList';
import { useSubmit } from '@/utils/useSubmit';

import { LendScanModal, type LendScanModalHandle } from './LendScanModal';
import { toLendLine } from './lines';
import { getOwnPerson } from './person';

/** Lends a garment to the signed-in user: a single piece at once, of an SKU as many as wanted. */
export function useLend<Garment extends ScannedSample>(onDone: () => unknown) {
  const places = useRef<LendScanModalHandle>(null);

  const lendFrom = async (garment: Garment, place: Partial<SampleStockPlace>, quantity: number) => {
    const line = toLendLine(garment, place, quantity, await getOwnPerson());
    await postSampleCirculateBatchLend([line]);
    Toast.success('借出成功');
  };
  const refresh = useSubmit(async () => onDone());
  const lend = useSubmit(async (garment: Garment) => {
    if (garment.uniqueCode) {
      const [place = {}] = asList(garment.inventorys);
      await lendFrom(garment, place, 1);
      await onDone();
      return;
    }
    places.current?.open({
      garment,
      sources: asList(garment.inventorys),
      take: async (place, quantity) => {
        await lendFrom(garment, place, quantity);
        // The sheet closes whatever comes of this: if it stayed, the garments might be lent twice.
        void refresh();
      },
    });
  });
  return { lend, sheet: <LendScanModal ref={places} /> };
}
