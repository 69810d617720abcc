import { router } from 'expo-router';

import { BaseList } from '@/components/BaseList/BaseList';
import type { FilterDefinition } from '@/components/BaseList/query';
import { choicesOf } from '@/components/Status/choicesOf';
import {
  postInternalAuditGetPaged,
  type InternalAudit,
} from '@/services/developecenter/internalAudit';
import { postBasicDataPageList } from '@/services/infrastructurecenter/basicData';
import type { Option } from '@/services/types';
import { asList } from '@/utils/asList';
import { useLoad, type LoadState } from '@/utils/useLoad';

import { InternalAuditCard } from './InternalAuditCard';
import { internalAuditStore } from './internalAuditStore';
import { INTERNAL_AUDIT_STATUS } from './status';

const searchFields = ['name', 'code'];
const reviewTypes = { pageIndex: 1, pageSize: 200, groupCode: 'ProductIaType' };
const onlyAudited = { isAudited: true };

const filtersWith = (load: LoadState, types: Option[]): FilterDefinition[] => [
  {
    type: 'select',
    title: '状态',
    key: 'status',
    fieldType: 'integer',
    showBar: true,
    isBaseParams: true,
    data: choicesOf(INTERNAL_AUDIT_STATUS, [2, 8, 5]),
  },
  {
    type: 'select',
    title: '评审类型',
    key: 'internalAuditTypeId',
    fieldType: 'string',
    showBar: true,
    load,
    data: types,
  },
  {
    type: 'select',
    title: '评审款式来源',
    key: 'productSource',
    fieldType: 'integer',
    showBar: true,
    data: [
      { label: '样衣档案', value: '1' },
      { label: '款式档案', value: '2' },
    ],
  },
  {
    type: 'select',
    title: '品牌',
    key: 'brandId',
    fieldType: 'string',
    showBar: true,
    baseDataKey: 'Brand',
  },
  { type: 'multiple', title: '年份', key: 'yearId', baseDataKey: 'Year' },
  { type: 'multiple', title: '季节', key: 'seasonId', baseDataKey: 'Season' },
];

const openMeeting = ({ id, name, internalAuditMethod }: InternalAudit) => {
  internalAuditStore.setState({ internalAuditMethod });
  router.push({
    pathname: '/planCenterDetail',
    params: { id, name: name ?? '', internalAuditMethod },
  });
};

/** The meetings at which the brand judges its samples. */
export function InternalAuditList() {
  const load = useLoad(postBasicDataPageList, reviewTypes);
  const types = asList(load.data?.items).map(({ id, basicDataName }) => ({
    label: basicDataName,
    value: id,
  }));
  return (
    <BaseList
      title="内审会"
      placeholder="内审会名称/编号"
      api={postInternalAuditGetPaged}
      searchFields={searchFields}
      locationParams={onlyAudited}
      filterData={filtersWith(load, types)}
      listRender={{ list: InternalAuditCard }}
      refreshOnReturn={false}
      listPressFn={openMeeting}
    />
  );
}
