import { pick } from 'es-toolkit';

import type {
  SampleCirculateRecord,
  SampleGarment,
  SampleLendLine,
  SamplePlace,
  SampleReturnLine,
  SampleStockPlace,
  SampleSublendLine,
} from '@/services/warehousecenter/sampleCirculate';

import type { GarmentPerson } from './person';

const garmentFields = [
  'circulateType',
  'sampleId',
  'sampleCode',
  'sampleName',
  'skuCode',
  'brandId',
  'yearId',
  'seasonId',
  'colorId',
  'colorName',
  'sizeId',
  'sizeName',
  'shapeId',
  'shapeName',
  'bandId',
  'designId',
  'designGroupId',
  'templateTypeId',
  'uniqueCode',
] as const satisfies (keyof SampleGarment)[];

type From = Partial<Pick<SampleStockPlace, 'warehouseId' | 'location' | 'templateTypeId'>>;

/** Lends pieces of a garment from a place. */
export const toLendLine = (
  garment: SampleGarment,
  { warehouseId, location, templateTypeId = null }: From,
  quantity: number,
  { id, name, kind }: GarmentPerson,
): SampleLendLine => ({
  ...pick(garment, garmentFields),
  warehouseId,
  location,
  templateTypeId,
  quantity,
  lengUserId: id,
  lengUserType: kind,
  lengUserName: name,
});

export const asNextHolder = ({ id, name, kind }: GarmentPerson) => ({
  lengingUserId: id,
  lengingUserType: kind,
  lengingUserName: name,
});

export const asReturner = ({ id, name, kind }: GarmentPerson) => ({
  returnedUserId: id,
  returnedUserType: kind,
  returnedUserName: name,
});

/** Gives one record's piece to somebody else. */
export const toSublendLine = (
  { id }: Pick<SampleCirculateRecord, 'id'>,
  person: GarmentPerson,
): SampleSublendLine => ({ ids: [id], ...asNextHolder(person) });

type Held = Pick<SampleCirculateRecord, 'id' | 'lengUserId' | 'lengUserName'>;

/** Brings one record's piece back. Whoever has it is sent as staff: the record doesn't tell the kind of person. */
export const toReturnLine = (
  { id, lengUserId, lengUserName }: Held,
  { warehouseId, location }: SamplePlace,
): SampleReturnLine => ({
  ids: [id],
  warehouseId,
  location,
  returnedUserId: lengUserId,
  returnedUserType: 1,
  returnedUserName: lengUserName,
});
