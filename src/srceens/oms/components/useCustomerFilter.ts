import type { FilterDefinition } from '@/components/BaseList/query';
import { postReceiveOrderCenterFetchCustomers } from '@/services/oms/receiveOrderCenter';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

/** The filter "全部客户" of a list: `<BaseList filterData={[useCustomerFilter(), …]} />`. */
export function useCustomerFilter(): FilterDefinition {
  const customers = useLoad(postReceiveOrderCenterFetchCustomers, {});
  return {
    type: 'select',
    title: '全部客户',
    key: 'customerCode',
    fieldType: 'string',
    showBar: true,
    load: customers,
    data: asList(customers.data).map(({ customerName, customerCode }) => ({
      label: customerName,
      value: customerCode,
    })),
  };
}
