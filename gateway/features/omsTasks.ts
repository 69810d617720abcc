import { uniqBy } from 'es-toolkit';

import type { postExpressBirdAppserviceFetchLogisticsTrack } from '@/services/oms/expressBirdAppservice';
import type { DeliveryTaskQuery } from '@/services/oms/receiveOrderCenter';

import { trackOf } from '../data/parcels';
import type { User } from '../data/people';
import {
  linesOf,
  ordersOf,
  piecesOf,
  type OrderedStyle,
  type PurchaseOrder,
} from '../data/purchaseOrders';
import { dayOf } from '../data/sample';
import type { Call, Feature, Sent } from '../platform';

/** The supplier portal's calendar of deliveries, and the way of its parcels. */
export const omsTasks: Feature = ({ data }) => {
  /** The styles of all orders in production, unless nobody has said when they are due. */
  const tasksOf = (user: User) =>
    linesOf(ordersOf(data, user).filter(({ status }) => status === 2)).flatMap(({ order, line }) =>
      line.expectDeliveryDate ? toTask(order, line, line.expectDeliveryDate) : [],
    );
  /** Those of the user's goods or customers whose name holds the searched text. */
  const namesWith =
    (field: 'productName' | 'customerName') =>
    ({ user, query: { containsKey = '' } }: Call) =>
      uniqBy(tasksOf(user), (task) => task[field])
        .filter((task) => task[field]?.includes(containsKey))
        .map((task) => ({ [field]: task[field] }));

  return {
    'GET /api/oms/receive-order-center/calendar-by-month-and-day': ({ user, query }) => {
      const month = `${query.year}-${query.month.padStart(2, '0')}`;
      const due = tasksOf(user).filter((task) => dayOf(task.expectDeliveryDate).startsWith(month));
      return uniqBy(due, (task) => dayOf(task.expectDeliveryDate)).map(
        ({ expectDeliveryDate }) => ({ expectDeliveryDate }),
      );
    },

    'POST /api/oms/receive-order-center/query-calendar-order-data': ({
      user,
      body,
    }: Call<DeliveryTaskQuery>) =>
      tasksOf(user).filter((task) => {
        if ('deliveryDate' in body) {
          return dayOf(task.expectDeliveryDate) === dayOf(body.deliveryDate);
        }
        const name = body.containsType === 0 ? task.productName : task.customerName;
        return name?.includes(body.containsKey);
      }),

    'GET /api/oms/receive-order-center/product-by-conditions': namesWith('productName'),
    'GET /api/oms/receive-order-center/customer-by-conditions': namesWith('customerName'),

    'POST /api/oms/express-bird-appservice/fetch-logistics-track': ({
      body,
    }: Call<Sent<typeof postExpressBirdAppserviceFetchLogisticsTrack>>) => ({
      traces: trackOf(body.logisticCode),
    }),
  };
};

const toTask = (order: PurchaseOrder, line: OrderedStyle, expectDeliveryDate: string) => ({
  productionFollowUpId: line.id,
  productImgUrl: line.style.imgUrl,
  productName: line.style.name,
  customerName: order.customer.customerName,
  remainQuantity: piecesOf(line) - piecesOf(line, 'received'),
  expectDeliveryDate,
});
