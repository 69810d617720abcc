import {
  getReceiveOrderCenterCustomerByConditions,
  getReceiveOrderCenterProductByConditions,
} from '@/services/oms/receiveOrderCenter';
import type { Option } from '@/services/types';
import { asList } from '@/utils/asList';
import { dataOf } from '@/utils/request';

type SearchType = Option<0 | 1> & {
  /** Names that hold what has been typed. */
  suggest: (containsKey: string) => Promise<string[]>;
};

/** By what tasks are found. */
export const searchTypes: SearchType[] = [
  {
    label: '商品',
    value: 0,
    suggest: async (containsKey) =>
      asList(dataOf(await getReceiveOrderCenterProductByConditions({ containsKey }))).map(
        ({ productName }) => productName,
      ),
  },
  {
    label: '客户',
    value: 1,
    suggest: async (containsKey) =>
      asList(dataOf(await getReceiveOrderCenterCustomerByConditions({ containsKey }))).map(
        ({ customerName }) => customerName,
      ),
  },
];
