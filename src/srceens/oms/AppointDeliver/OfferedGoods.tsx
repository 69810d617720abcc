import { withCode } from '@/utils/text';

import { OrderCardGoods } from '../components/OrderCardGoods';
import type { GoodsToBook } from './appointForm';

/** Goods that can be booked: those of an order have its number, others the warehouse. */
export function OfferedGoods({ goods }: { goods: GoodsToBook }) {
  const { productImgUrl, productCode, productName, customerName, purchaseOrderNo } = goods;
  return (
    <OrderCardGoods
      data={{
        productImgUrl,
        title: withCode(productCode, productName),
        customerName,
        ...(purchaseOrderNo
          ? { purchaseOrderNo }
          : { receiveWarehouseName: goods.receiveWarehouseName }),
      }}
    />
  );
}
