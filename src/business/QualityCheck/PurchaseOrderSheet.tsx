import type { ComponentProps } from 'react';

import type { PickQuery } from '@/components/SelectItem/usePickList';
import {
  postPurchaseOrderGetPurchaseOrderBasicInfoListPaged,
  type PurchaseOrderRow,
} from '@/services/productordercenter/purchaseOrder';
import { asList } from '@/utils/asList';
import { dataOf } from '@/utils/request';
import { getSearchParams } from '@/utils/searchParams';
import { codeAndName } from '@/utils/text';

import { SubjectSheet } from './SubjectSheet';
import type { Subject } from './SubjectView';

/** An order has a row for each of its styles. */
type Row = PurchaseOrderRow & { keyId: string };

const keyOf = (productId: string, purchaseOrderId: string) => `${productId}${purchaseOrderId}`;

async function findOrders({ searchValue, pageIndex, pageSize }: PickQuery) {
  const reply = await postPurchaseOrderGetPurchaseOrderBasicInfoListPaged(
    getSearchParams(searchValue, ['purchaseOrderCode'], { pageIndex, pageSize }),
  );
  const page = dataOf(reply);
  return {
    hasNextPage: page?.hasNextPage,
    items: asList(page?.items).map((row): Row => ({
      ...row,
      keyId: keyOf(row.productId, row.purchaseOrderId),
    })),
  };
}

const toSubject = (row: Row): Subject => ({
  url: row.imgUrl,
  name: row.productName,
  code: row.productCode,
  facts: [
    ['采购单号: ', row.purchaseOrderCode],
    ['供应商: ', row.supplierCode && codeAndName(row.supplierCode, row.supplierName)],
  ],
});

type Props = Pick<ComponentProps<typeof SubjectSheet<Row>>, 'sheet' | 'placeholder' | 'onPick'> & {
  /** What the form holds. */
  productId?: string | null;
  purchaseOrderId?: string | null;
};

/** Picks a style of a purchase order. */
export function PurchaseOrderSheet({ productId, purchaseOrderId, ...sheet }: Props) {
  return (
    <SubjectSheet
      {...sheet}
      title="选择来源单号"
      api={findOrders}
      keyName="keyId"
      checkKeys={productId && purchaseOrderId ? [keyOf(productId, purchaseOrderId)] : []}
      toSubject={toSubject}
    />
  );
}
