import type {
  postWarehouseArchivesQueryWarehouseArchivesList,
  Warehouse,
} from '@/services/warehousecenter/warehouseArchives';

import { brand, type User } from '../data/people';
import { warehouses as sampleWarehouses } from '../data/warehouses';
import type { Call, Feature, Sent } from '../platform';
import { found } from '../records';

/** The brand's warehouses with their locations. */
export const warehouses: Feature = ({ data }) => {
  const warehousesOf = (user: User) => (user.tenant === brand ? data(sampleWarehouses) : []);

  return {
    'POST /api/warehousecenter/warehouse-archives/query-warehouse-archives-list': ({
      user,
      body: { hasDisabledData },
    }: Call<Sent<typeof postWarehouseArchivesQueryWarehouseArchivesList>>): Warehouse[] =>
      warehousesOf(user)
        .filter(({ status }) => hasDisabledData || status === 1)
        .map(({ id, code, name, status, warehouseAttribute }) => ({
          id,
          code,
          name,
          status,
          warehouseAttribute,
        })),
    'GET /api/warehousecenter/warehouse-archives/<id>': ({ user, params }: Call) =>
      found(warehousesOf(user), params.id, '仓库'),
  };
};
