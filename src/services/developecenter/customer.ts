import { jsonBody } from '@/services/operation';

export type Customer = {
  id: string;
  customerName: string;
  customerCode?: string | null;
  categoryName?: string | null;
  levelName?: string | null;
};

/** An empty key finds all customers. */
export const postCustomerQueryCustomerSelect = jsonBody<{ key: string }, Customer[]>(
  '/api/developecenter/customer/query-customer-select',
);
