import { jsonBody, pathQuery } from '@/services/operation';

export type Warehouse = {
  id: string;
  code: string | null;
  name: string;
  /** 1 when in use. */
  status: number;
  /** 1 marks a warehouse for samples. */
  warehouseAttribute: number;
};

export type WarehouseLocation = {
  id: string;
  name: string;
  /** 1 when in use. */
  status: number;
};

export type WarehouseDetail = Warehouse & {
  isEnabledLocation: boolean;
  locations?: WarehouseLocation[] | null;
};

export const deleteWarehouseArchivesId = pathQuery<'id'>(
  'DELETE',
  '/api/warehousecenter/warehouse-archives/<id>',
  { oms: true },
);
export const getWarehouseArchivesId = pathQuery<'id', WarehouseDetail>(
  'GET',
  '/api/warehousecenter/warehouse-archives/<id>',
  { oms: true },
);
export const postWarehouseArchivesQuery = jsonBody(
  '/api/warehousecenter/warehouse-archives/query',
  { oms: true },
);
export const postWarehouseArchivesQueryWarehouseArchivesList = jsonBody<
  { hasDisabledData: boolean; hasInvalidData?: boolean },
  Warehouse[]
>('/api/warehousecenter/warehouse-archives/query-warehouse-archives-list', { oms: true });
