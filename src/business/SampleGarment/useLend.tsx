import { useRef } from 'react';

import { Toast } from '@/components/Toast/Toast';
import {
  postSampleCirculateBatchLend,
  type SampleStockPlace,
  type ScannedSample,
} from '@/services/warehousecenter/sampleCirculate';
import { asList } from '@/utils/asList';
import { LostReply } from '@/utils/changes';
import { sideBySide, useSubmit } from '@/utils/useSubmit';

import { LendScanModal, type LendScanModalHandle } from './LendScanModal';
import { toLendLine } from './lines';
import { lent } from './moved';
import { getOwnPerson } from './person';

/** Null when no reply came: a dialog says that it may be lent all the same. */
async function lendFrom<Garment extends ScannedSample>(
  garment: Garment,
  place: Partial<SampleStockPlace>,
  quantity: number,
): Promise<Garment | null> {
  const person = await getOwnPerson();
  try {
    await postSampleCirculateBatchLend([toLendLine(garment, place, quantity, person)]);
  } catch (failure) {
    if (failure instanceof LostReply) return null;
    throw failure;
  }
  Toast.success('借出成功');
  return lent(garment, place, quantity, person);
}

/**
 * Lends a garment to the signed-in user: a single piece at once, of an SKU as many as wanted. `onDone`
 * gets the garment as it is known to be then.
 */
export function useLend<Garment extends ScannedSample>(onDone: (garment: Garment) => unknown) {
  const places = useRef<LendScanModalHandle>(null);
  const refresh = useSubmit(async (garment: Garment) => onDone(garment), sideBySide);
  const lend = useSubmit(async (garment: Garment) => {
    if (garment.uniqueCode) {
      const [place = {}] = asList(garment.inventorys);
      const known = await lendFrom(garment, place, 1);
      if (known) await onDone(known);
      return;
    }
    places.current?.open({
      garment,
      sources: asList(garment.inventorys),
      take: async (place, quantity) => {
        const known = await lendFrom(garment, place, quantity);
        // The sheet closes even if the reply was lost or this fails: the garments might be lent twice otherwise.
        if (known) void refresh(known);
      },
    });
  });
  return { lend, sheet: <LendScanModal ref={places} /> };
}
