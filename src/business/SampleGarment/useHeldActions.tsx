import { useRef } from 'react';

import { Toast } from '@/components/Toast/Toast';
import type {
  SampleCirculateRecord,
  SamplePlace,
} from '@/services/warehousecenter/sampleCirculate';
import { useSubmit } from '@/utils/useSubmit';

import { passedOn, returned } from './moved';
import { getNextHolder, type GarmentPerson } from './person';
import { ReturnLocationModal, type ReturnLocationModalHandle } from './ReturnLocationModal';

type Held = Partial<Pick<SampleCirculateRecord, 'lengUserId' | 'warehouseStatus'>>;

type Calls<Garment> = {
  passOn: (garment: Garment, person: GarmentPerson) => Promise<unknown>;
  /** Without a place the garment goes where it belongs. */
  giveBack: (garment: Garment, place?: SamplePlace) => Promise<unknown>;
  /** Gets the garment as it is known to be now. */
  onDone: (garment: Garment) => unknown;
};

/** What the signed-in user can do at once with a garment that somebody has. */
export function useHeldActions<Garment extends Held>({ passOn, giveBack, onDone }: Calls<Garment>) {
  const places = useRef<ReturnLocationModalHandle>(null);

  const takeOver = useSubmit(async (garment: Garment) => {
    const person = await getNextHolder(garment);
    await passOn(garment, person);
    Toast.success('转借成功');
    await onDone(passedOn(garment, person));
  });
  const returnTo = useSubmit(async (garment: Garment, place?: SamplePlace) => {
    await giveBack(garment, place);
    Toast.success('归还成功');
    await onDone(returned(garment, place));
  }, takeOver);

  /** Asks for a place when the garment's own is closed. */
  const bringBack = (garment: Garment) => {
    if (garment.warehouseStatus !== 0) void returnTo(garment);
    else places.current?.open((place) => returnTo(garment, place));
  };
  return {
    takeOver,
    bringBack,
    isReturning: returnTo.isRunning,
    sheet: <ReturnLocationModal ref={places} />,
  };
}
