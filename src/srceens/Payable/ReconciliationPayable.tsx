import { BaseList } from '@/components/BaseList/BaseList';
import type { FilterDefinition, SelectFilter } from '@/components/BaseList/query';
import { choicesOf } from '@/components/Status/choicesOf';
import { postSupplierQuerySupplierList } from '@/services/developecenter/supplier';
import { postPayableBillPageQueryPayableBill } from '@/services/financecenter/payableBill';
import { postBasicDataPageList } from '@/services/infrastructurecenter/basicData';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { BillCard } from './BillCard';
import { billOperations } from './billOperations';
import { openBill } from './payableStore';
import { billStates } from './status';

const searchFields = ['BillNum'];

type Choices = Pick<SelectFilter, 'data' | 'load'>;

const filtersWith = (companies: Choices, suppliers: Choices): FilterDefinition[] => [
  { type: 'select', title: '主体公司', key: 'MainCompanyId', showBar: true, ...companies },
  { type: 'select', title: '供应商', key: 'SettleAccountId', showBar: true, ...suppliers },
  {
    type: 'dateRange',
    title: '单据日期',
    key: 'creationTime',
    fieldType: 'creationTime',
    operator: 'between',
  },
  {
    type: 'dateRange',
    title: '审核日期',
    key: 'auditTime',
    fieldType: 'auditTime',
    operator: 'between',
  },
  {
    type: 'select',
    title: '状态',
    key: 'AuditStatus',
    fieldType: 'integer',
    showBar: true,
    data: [
      ...choicesOf(billStates, [1, 2, 3, 4]),
      // The filter asks for closed bills by 5, while the bills themselves have the state 7.
      { label: '已结案', value: '5' },
      ...choicesOf(billStates, [6]),
    ],
  },
  {
    type: 'select',
    title: '对账状态',
    key: 'BillStatus',
    fieldType: 'integer',
    showBar: true,
    data: [
      { label: '未对账', value: '1' },
      { label: '部分对账', value: '3' },
      { label: '已对账', value: '4' },
    ],
  },
  {
    type: 'select',
    title: '付款状态',
    key: 'PaymentStatus',
    fieldType: 'integer',
    showBar: true,
    data: [
      { label: '未付款', value: '1' },
      { label: '部分付款', value: '2' },
      { label: '已付款', value: '3' },
    ],
  },
];

/** What the brand owes its suppliers, bill by bill. */
export function ReconciliationPayable() {
  const companies = useLoad(postBasicDataPageList, {
    pageIndex: 1,
    pageSize: 200,
    groupCode: 'PrincipalCompany',
  });
  const suppliers = useLoad(postSupplierQuerySupplierList, { status: [1] });

  return (
    <BaseList
      title="应付对账"
      placeholder="对账单号"
      api={postPayableBillPageQueryPayableBill}
      searchFields={searchFields}
      filterData={filtersWith(
        {
          load: companies,
          data: asList(companies.data?.items).map(({ id, basicDataName }) => ({
            label: basicDataName,
            value: id,
          })),
        },
        {
          load: suppliers,
          data: asList(suppliers.data).map(({ id, supplierName }) => ({
            label: supplierName,
            value: id,
          })),
        },
      )}
      listRender={{ list: BillCard }}
      hasButtons
      listPressFn={openBill}
      operations={billOperations}
    />
  );
}
