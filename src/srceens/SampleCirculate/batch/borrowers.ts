import type { GarmentPerson } from '@/business/SampleGarment/person';
import type { PickQuery } from '@/components/SelectItem/usePickList';
import { postCustomerQueryCustomerSelect } from '@/services/developecenter/customer';
import { postSupplierQuerySupplierList } from '@/services/developecenter/supplier';
import { postAmUserQueryList } from '@/services/permissioncenter/amUser';
import { asList } from '@/utils/asList';
import { dataOf } from '@/utils/request';

type Fact = [label: string, value: string | null | undefined];

/** A person or company as the picker shows it, whichever list it comes from. */
export type Borrower = GarmentPerson & {
  /** Of the staff alone; the empty text stands for one without a picture. */
  portrait?: string;
  facts: Fact[];
};

async function findStaff({ pageIndex, pageSize, searchValue }: PickQuery) {
  const page = dataOf(
    await postAmUserQueryList({ pageIndex, pageSize, keyword: searchValue, status: 1 }),
  );
  return {
    hasNextPage: page?.hasNextPage,
    items: asList(page?.items).map(({ id, nickName, headImgUrl, phone, postion }): Borrower => ({
      id,
      name: nickName,
      kind: 1,
      portrait: headImgUrl ?? '',
      facts: [
        ['手机: ', phone],
        ['职务: ', postion],
      ],
    })),
  };
}

async function findCustomers({ searchValue }: PickQuery) {
  return asList(await postCustomerQueryCustomerSelect({ key: searchValue })).map(
    ({ id, customerName, customerCode, categoryName, levelName }): Borrower => ({
      id,
      name: customerName,
      kind: 2,
      facts: [
        ['编码: ', customerCode],
        ['类型: ', categoryName],
        ['等级: ', levelName],
      ],
    }),
  );
}

async function findSuppliers({ searchValue }: PickQuery) {
  return asList(await postSupplierQuerySupplierList({ query: searchValue })).map(
    ({ id, supplierName, supplierCode, categoryList, levelName }): Borrower => ({
      id,
      name: supplierName,
      kind: 3,
      facts: [
        ['编码: ', supplierCode],
        [
          '分类: ',
          asList(categoryList)
            .map((category) => category.basicDataName)
            .join(),
        ],
        ['等级: ', levelName],
      ],
    }),
  );
}

/** The lists of those who can have a sample garment. */
export const borrowers = [
  { key: 'staff', title: '员工', placeholder: '请输入员工姓名、手机号', api: findStaff },
  { key: 'client', title: '客户', placeholder: '输入客户名称编号', api: findCustomers },
  { key: 'supplier', title: '供应商', placeholder: '输入供应商名称、编码', api: findSuppliers },
];
