import type { Customer, postCustomerQueryCustomerSelect } from '@/services/developecenter/customer';
import type {
  postSupplierQuerySupplierList,
  SupplierChoice,
} from '@/services/developecenter/supplier';
import type { getProductionFollowUpAbnormalNode } from '@/services/oms/productionFollowUp';

import { agencies, customers, suppliers } from '../data/partners';
import type { Call, Feature, Reply, Sent } from '../platform';

/** Customers and suppliers to choose from, and where their orders are in trouble. */
export const partners: Feature = ({ data }) => ({
  'POST /api/developecenter/customer/query-customer-select': ({
    body: { key },
  }: Call<Sent<typeof postCustomerQueryCustomerSelect>>): Customer[] =>
    data(customers).filter(({ customerName }) => customerName.includes(key)),
  'POST /api/developecenter/supplier/query-supplier-list': ({
    body: { query = '', status, filterQc },
  }: Call<Sent<typeof postSupplierQuerySupplierList>>): SupplierChoice[] =>
    data(filterQc ? agencies : suppliers).filter((supplier) => {
      const isWanted = !status?.length || status.includes(supplier.status);
      return isWanted && `${supplier.supplierCode} ${supplier.supplierName}`.includes(query);
    }),
  'GET /api/oms/production-follow-up/abnormal-node': (): Reply<
    typeof getProductionFollowUpAbnormalNode
  > => ({
    datas: {
      整单异常: [{ AbnormalCount: 3 }],
      节点异常: [
        { 裁剪: 2, 缝制: 4 },
        { 缝制: 1, 尾查: 2 },
      ],
    },
  }),
});
