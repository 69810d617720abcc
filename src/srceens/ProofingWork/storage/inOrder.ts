import dayjs from 'dayjs';

import type { ProofingOrderBasicData } from '@/services/developecenter/proofingOrder';
import type { User } from '@/services/permissioncenter/amUser';
import type { Option } from '@/services/types';
import type { SampleInOrderRequest } from '@/services/warehousecenter/sampleWarehouseInOutOrder';
import type { Warehouse, WarehouseDetail } from '@/services/warehousecenter/warehouseArchives';
import { addressOf } from '@/utils/addressOf';
import { asList } from '@/utils/asList';
import { DATE_TIME_FORMAT } from '@/utils/format';
import { withCode } from '@/utils/text';

import type { ProofingSkuLine } from '../useSkuLines';

export const orderTypeOptions: Option<number>[] = [
  { label: '采买入库', value: 1 },
  { label: '自研入库', value: 2 },
  { label: '拍摄入库', value: 3 },
  { label: '其他入库', value: 4 },
];

export type StorageLine = ProofingSkuLine & {
  sampleCode?: string | null;
  templateTypeName?: string | null;
  /** The name of a location. One that the chosen warehouse doesn't have is neither shown nor sent. */
  location?: string;
  unitPrice?: number | '';
};

/** What is undefined was never touched; what was cleared is the empty text. */
export type StorageValues = {
  orderType?: number | '';
  warehouseInId?: string;
  stakeholderId?: string;
  details: StorageLine[];
};

/** The SKUs of which samples were made, each with what the warehouse wants to know of its sample. */
export function toStorageLines({
  proofingOrder,
  basicData,
  qtys,
}: ProofingOrderBasicData): StorageLine[] {
  const sample = {
    sampleName: basicData?.sampleName,
    sampleCode: basicData?.sampleCode,
    sampleId: basicData?.id,
    templateTypeId: proofingOrder?.templateTypeId,
    templateTypeName: proofingOrder?.templateTypeName,
  };
  return asList(qtys)
    .filter(({ qty }) => qty)
    .map((sku) => ({
      ...sku,
      quantity: sku.qty,
      ...sample,
      imageUrl: sku.imageUrl || addressOf(basicData?.image),
    }));
}

/** "[CK101]杭州样衣仓": only those for samples. */
export const warehouseOptions = (warehouses: Warehouse[]) =>
  warehouses
    .filter(({ warehouseAttribute }) => warehouseAttribute === 1)
    .map(({ id, code, name, status }) => ({
      value: id,
      label: withCode(code, name),
      disabled: status !== 1,
    }));

/** The names of the locations in use. */
export const locationsOf = (warehouse: WarehouseDetail | null | undefined): string[] =>
  warehouse?.isEnabledLocation
    ? asList(warehouse.locations).flatMap(({ name, status }) => (status === 1 ? name : []))
    : [];

/** The first thing that is missing, in the words of a message. */
export function missingIn(values: StorageValues): string | undefined {
  const { orderType, warehouseInId, stakeholderId, details } = values;
  if (!orderType) return '请选择单据类型';
  if (!warehouseInId) return '请选择入库仓库';
  if (!stakeholderId) return '请选择干系人';
  if (details.length === 0) return '请选择SKU信息';
  if (details.some(({ qty }) => !qty)) return '请填写入库数量';
}

type Place = Pick<SampleInOrderRequest, 'proofingOrderId' | 'researchArchiveId'>;

export function toInOrder(
  { orderType, details, stakeholderId, warehouseInId }: StorageValues,
  users: User[],
  locations: string[],
  place: Place,
  isAudit: boolean,
): SampleInOrderRequest {
  return {
    ...place,
    auditOption: isAudit ? 1 : null,
    inOutOrder: {
      orderType: Number(orderType),
      details: details.map((line) => ({
        ...line,
        orignType: 2,
        skuCode: '',
        quantity: Number(line.qty),
        // A location may have been chosen in another warehouse.
        location: locations.find((name) => name === line.location),
        unitPrice: line.unitPrice === '' ? null : line.unitPrice,
      })),
      stakeholderId: stakeholderId ?? '',
      warehouseInId: warehouseInId ?? '',
      stakeholderName: users.find(({ id }) => id === stakeholderId)?.nickName,
      orderCategory: 1,
      markeDate: dayjs().format(DATE_TIME_FORMAT),
    },
  };
}
