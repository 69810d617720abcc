import { router } from 'expo-router';

import { BaseList } from '@/components/BaseList/BaseList';
import type { FilterDefinition } from '@/components/BaseList/query';
import { postPartnerProfilePageQueryPartnerProfile } from '@/services/oms/partnerProfile';
import { useBasicData } from '@/utils/useBasicData';

import { ProfileCard } from './ProfileCard';

const searchFields = ['code', 'partnerName', 'partnerNameForShort'];
const groups = ['CustomerCategory', 'CustomerLevel'];
const stateFilter: FilterDefinition = {
  type: 'select',
  title: '客户状态',
  key: 'statuz',
  fieldType: 'integer',
  showBar: true,
  data: [
    { label: '启用', value: '1' },
    { label: '禁用', value: '2' },
  ],
};

/** The customers in the supplier's books. */
export function CustomerProfilePage() {
  const { choices, load } = useBasicData(groups);
  const filterData: FilterDefinition[] = [
    stateFilter,
    {
      type: 'select',
      title: '客户分类',
      key: 'partnerClassificationId',
      fieldType: 'string',
      showBar: true,
      data: choices.CustomerCategory,
      load,
    },
    {
      type: 'select',
      title: '客户等级',
      key: 'partnerGradeId',
      fieldType: 'string',
      showBar: true,
      data: choices.CustomerLevel,
      load,
    },
  ];
  return (
    <BaseList
      title="客户档案"
      placeholder="客户档案"
      api={postPartnerProfilePageQueryPartnerProfile}
      searchFields={searchFields}
      filterData={filterData}
      listRender={{ list: ProfileCard }}
      listPressFn={({ id }) =>
        router.push({ pathname: '/oms/supplier/detail', params: { type: 'detail', id } })
      }
      handleAdd={() => router.push({ pathname: '/oms/supplier/detail', params: { type: 'add' } })}
    />
  );
}
