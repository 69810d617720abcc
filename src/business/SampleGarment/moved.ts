import type {
  SamplePlace,
  SampleStockPlace,
  ScannedSample,
} from '@/services/warehousecenter/sampleCirculate';
import { asList } from '@/utils/asList';

import type { GarmentPerson } from './person';
import { IN_WAREHOUSE, LENT, PASSED_ON, RETURNED } from './states';

// These functions return a garment as it must be after the user's own action, in case it can't be loaded
// again. They clear `statusDesc`, because it still names the state before.

const heldBy = ({ id, name }: GarmentPerson, status: number) => ({
  status,
  statusDesc: null,
  lengUserId: id,
  lengUserName: name,
});

export const passedOn = <Garment extends object>(garment: Garment, person: GarmentPerson) => ({
  ...garment,
  ...heldBy(person, PASSED_ON),
});

export const returned = <Garment extends object>(garment: Garment, place?: SamplePlace) => ({
  ...garment,
  ...place,
  status: RETURNED,
  statusDesc: null,
});

/** The garment itself counts as lent if it is a single piece, or if the pieces come from its own place. */
export function lent<Garment extends ScannedSample>(
  garment: Garment,
  from: Partial<SampleStockPlace>,
  quantity: number,
  person: GarmentPerson,
): Garment {
  const isIt =
    Boolean(garment.uniqueCode) ||
    (garment.warehouseId === from.warehouseId && garment.location === from.location);
  return {
    ...garment,
    ...(isIt && heldBy(person, LENT)),
    inventorys: asList(garment.inventorys).map((place) =>
      place === from
        ? { ...place, availableQuantity: (place.availableQuantity ?? quantity) - quantity }
        : place,
    ),
  };
}

/** A single piece that has come back can be lent again. */
export function backInStock(piece: ScannedSample): ScannedSample {
  const { warehouseId = null, warehouseName = null, location = null } = piece;
  const { templateTypeId, templateTypeName } = piece;
  const place = { warehouseId, warehouseName, location, templateTypeId, templateTypeName };
  return { ...piece, status: IN_WAREHOUSE, inventorys: [{ ...place, availableQuantity: 1 }] };
}
