import type { ComponentProps } from 'react';

import type { PickQuery } from '@/components/SelectItem/usePickList';
import { postProductPageQueryProduct, type ProductRow } from '@/services/developecenter/product';
import { getSearchParams } from '@/utils/searchParams';

import { SubjectSheet } from './SubjectSheet';
import type { Subject } from './SubjectView';

const findStyles = ({ searchValue, pageIndex, pageSize, supplierId }: PickQuery) =>
  postProductPageQueryProduct(
    getSearchParams(
      searchValue,
      ['productCode', 'productName'],
      { pageIndex, pageSize },
      { supplierIds: supplierId ? [supplierId] : [] },
    ),
  );

const toSubject = (row: ProductRow): Subject => ({
  url: row.imgUrl,
  name: row.productName,
  code: row.productCode,
  facts: [['品类: ', row.categoryName]],
});

type Props = Pick<ComponentProps<typeof SubjectSheet<ProductRow>>, 'sheet' | 'onPick'> & {
  /** What the form holds. */
  productId?: string | null;
  /** The supplier whose styles are offered. Without it, those of all suppliers are. */
  supplierId?: string | null;
};

/** Picks a style. */
export function ProductSheet({ productId, supplierId, ...sheet }: Props) {
  return (
    <SubjectSheet
      {...sheet}
      title="选择款式编码/名称"
      placeholder="输入款式名称/编码"
      api={findStyles}
      supplierId={supplierId}
      checkKeys={productId ? [productId] : []}
      toSubject={toSubject}
    />
  );
}
