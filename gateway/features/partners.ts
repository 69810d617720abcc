import type { Customer, postCustomerQueryCustomerSelect } from '@/services/developecenter/customer';
import type {
  postSupplierQuerySupplierList,
  SupplierChoice,
} from '@/services/developecenter/supplier';

import { agencies, customers, suppliers } from '../data/partners';
import type { Call, Feature, Sent } from '../platform';

/** Customers and suppliers to choose from. */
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
});
