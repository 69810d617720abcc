import { router } from 'expo-router';

import { BaseList } from '@/components/BaseList/BaseList';
import type { FilterDefinition } from '@/components/BaseList/query';
import { choicesOf } from '@/components/Status/choicesOf';
import { enabledStates } from '@/components/Status/enabledStates';
import { panel } from '@/components/theme';
import { postResearchArchivePageQueryResearchArchive } from '@/services/developecenter/researchArchive';

import { ArchiveCard } from './ArchiveCard';
import { ArchiveTile } from './ArchiveTile';

const searchFields = ['sampleCode', 'sampleName'];
const filterData: FilterDefinition[] = [
  {
    type: 'select',
    title: '状态',
    key: 'isEnable',
    fieldType: 'integer',
    showBar: true,
    data: choicesOf(enabledStates),
  },
  { type: 'multiple', title: '年份', key: 'yearId', baseDataKey: 'Year', showBar: true },
  { type: 'multiple', title: '季节', key: 'seasonId', baseDataKey: 'Season', showBar: true },
  { type: 'multiple', title: '波段', key: 'bandId', baseDataKey: 'Band' },
];

/** The archive of samples. */
export function Sample() {
  return (
    <BaseList
      title="样衣档案"
      api={postResearchArchivePageQueryResearchArchive}
      searchFields={searchFields}
      filterData={filterData}
      listRender={{ list: ArchiveCard, masonry: ArchiveTile }}
      refreshOnReturn={false}
      listPressFn={({ id }) => router.push({ pathname: '/sample/detail', params: { id } })}
      listStyle={panel}
    />
  );
}
