import type { PriceCheckSheet } from '@/services/developecenter/proofingOrder';

import { priceSheet, priceSheets, processPrices, specialProcesses } from '../data/costs';
import type { User } from '../data/people';
import { proofingOrdersOf } from '../data/proofingOrders';
import { refuse, type Call, type Feature } from '../platform';
import { found } from '../records';

const sheets = () => new Map<string, PriceCheckSheet>();

/** What the samples of the brand's proofing orders cost. */
export const costs: Feature = ({ data }) => {
  const find = (user: User, orderId: string) =>
    found(proofingOrdersOf(data, user), orderId, '打样单');

  return {
    'GET /api/developecenter/proofing-order/process-price-tab-data/<processOrderId>': ({
      user,
      params,
    }: Call) => processPrices(find(user, params.processOrderId)),

    'GET /api/developecenter/proofing-order/special-process-tab-data/<processOrderId>': ({
      user,
      params,
    }: Call) => specialProcesses(find(user, params.processOrderId)),

    'GET /api/developecenter/proofing-order/nuclear-price-list-id-and-name/<linkId>': ({
      user,
      params,
    }: Call) => {
      const order = find(user, params.linkId);
      const options = priceSheets(order);
      options.forEach(({ id }, i) => data(sheets).set(id, priceSheet(data, order, i)));
      return options;
    },

    'GET /api/developecenter/proofing-order/<id>/nuclear-price-list': ({ params }: Call) =>
      data(sheets).get(params.id) ?? refuse(404, '核价单不存在'),
  };
};
