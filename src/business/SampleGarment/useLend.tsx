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
import { lent } from './moved';
import { getOwnPerson } from './person';

/**
 * Lends a garment to the signed-in user: a single piece at once, of an SKU as many as wanted. `onDone`
 * gets the garment as it is known to be then.
 */
export function useLend<Garment extends ScannedSample>(onDone: (garment: Garment) => unknown) {
  const places = useRef<LendScanModalHandle>(null);

  const lendFrom = async (garment: Garment, place: Partial<SampleStockPlace>, quantity: number) => {
    const person = await getOwnPerson();
    await postSampleCirculateBatchLend([toLendLine(garment, place, quantity, person)]);
    Toast.success('借出成功');
    return lent(garment, place, quantity, person);
  };
  const refresh = useSubmit(async (garment: Garment) => onDone(garment), { guard: (act) => act() });
  const lend = useSubmit(async (garment: Garment) => {
    if (garment.uniqueCode) {
      const [place = {}] = asList(garment.inventorys);
      await onDone(await lendFrom(garment, place, 1));
      return;
    }
    places.current?.open({
      garment,
      sources: asList(garment.inventorys),
      take: async (place, quantity) => {
        const known = await lendFrom(garment, place, quantity);
        // The sheet closes whatever comes of this: if it stayed, the garments might be lent twice.
        void refresh(known);
      },
    });
  });
  return { lend, sheet: <LendScanModal ref={places} /> };
}
