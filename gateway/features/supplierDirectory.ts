import type {
  postSupplierMobileMapQuerySupplier,
  SupplierRecord,
} from '@/services/developecenter/supplier';
import { bd_decrypt } from '@/utils/coordinates';

import { brand, type User } from '../data/people';
import { supplierRecords } from '../data/supplierRecords';
import { pagedList } from '../pagedList';
import type { Call, Feature, Sent } from '../platform';
import { found } from '../records';

type Position = { latitude?: number; longitude?: number };

const grades = ['战略合作', '优质', '合格', '观察'];
const gradeOf = ({ levelName }: SupplierRecord) => grades.indexOf(levelName ?? '');

/** Suppliers with their addresses and all that is known of them. */
export const supplierDirectory: Feature = ({ data }) => {
  const suppliersOf = ({ tenant }: User) => (tenant === brand ? data(supplierRecords) : []);
  return {
    'POST /api/developecenter/supplier/<id>/detail': ({ user, params }): SupplierRecord =>
      found(suppliersOf(user), params.id, '供应商'),

    'POST /api/developecenter/supplier/mobile-map-query-supplier': ({
      user,
      body,
    }: Call<Sent<typeof postSupplierMobileMapQuerySupplier> & Position>) => {
      const rows = suppliersOf(user)
        .map((supplier) => ({ ...supplier, distince: distanceTo(supplier, body) }))
        .sort((a, b) => gradeOf(a) - gradeOf(b));
      // 1 sorts by distance. 2 keeps the order in which the rows already are: by grade.
      const sorting = { 1: 'distince', 2: '' }[String(body.supplierOrderByWay)] ?? body.sorting;
      const everything = pagedList(rows, { ...body, sorting, pageIndex: 1, pageSize: 1000 });
      return { ...pagedList(rows, { ...body, sorting }), mapList: everything.items };
    },
  };
};

/** In kilometres, with one decimal; null when one of the two places is unknown. */
function distanceTo(
  { officeLatitude, officeLongitude }: SupplierRecord,
  { latitude, longitude }: Position,
): number | null {
  if (!officeLatitude || !officeLongitude || !latitude || !longitude) return null;
  const office = bd_decrypt(officeLongitude, officeLatitude);
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const x = radians(office.lng - longitude) * Math.cos(radians((office.lat + latitude) / 2));
  return Math.round(Math.hypot(x, radians(office.lat - latitude)) * 63_710) / 10;
}
