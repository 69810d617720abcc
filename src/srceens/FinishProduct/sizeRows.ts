import type { QcSizeValue } from '@/services/productordercenter/productQc';
import type {
  InstructeDataDetail,
  SizeInstructeData,
  SizeInstructeSize,
} from '@/services/developecenter/standardInfoPackage';
import { asList } from '@/utils/asList';

export type SizeRow = Omit<InstructeDataDetail, keyof SizeInstructeData> &
  SizeInstructeData &
  Pick<QcSizeValue, 'measuredValue'> & { sizeName?: string };

/** A row for each size of each measuring position. */
export const toSizeRows = (
  positions: SizeInstructeData[] | null | undefined,
  sizes: SizeInstructeSize[] | null | undefined,
  measured: QcSizeValue[] | null | undefined,
): SizeRow[] =>
  asList(positions).flatMap((position) =>
    asList(position.instructeDataDetails).map((detail) => ({
      ...detail,
      ...position,
      measuredValue: asList(measured).find(({ id }) => id === detail.id)?.measuredValue,
      sizeName: asList(sizes).find(({ sizeId }) => sizeId === detail.sizeId)?.sizeName,
    })),
  );
