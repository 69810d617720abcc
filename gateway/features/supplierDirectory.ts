import type { SupplierRecord } from '@/services/developecenter/supplier';

import { bankAccountsOf } from '../data/bankAccounts';
import { suppliers } from '../data/partners';
import type { Feature } from '../platform';
import { found } from '../records';

/** Suppliers with their addresses and all that is known of them. */
export const supplierDirectory: Feature = ({ data }) => ({
  'POST /api/developecenter/supplier/<id>/detail': ({ params }): SupplierRecord => ({
    ...found(data(suppliers), params.id, '供应商'),
    supplierAccountBanks: bankAccountsOf(params.id),
  }),
});
