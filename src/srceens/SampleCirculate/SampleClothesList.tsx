import { router } from 'expo-router';
import { useRef } from 'react';

import { byRecord } from '@/business/SampleGarment/byRecord';
import { getNextHolder } from '@/business/SampleGarment/person';
import {
  ReturnLocationModal,
  type ReturnLocationModalHandle,
} from '@/business/SampleGarment/ReturnLocationModal';
import { openBatchForm } from '@/business/SampleGarment/sampleCirculateStore';
import { circulationStates, ITab, RETURNED, type Tab } from '@/business/SampleGarment/states';
import { BaseList, type BaseListHandle } from '@/components/BaseList/BaseList';
import type { ListOperation } from '@/components/BaseList/listOperations';
import type { FilterDefinition } from '@/components/BaseList/query';
import { choicesOf } from '@/components/Status/choicesOf';
import { panel } from '@/components/theme';
import {
  postSampleCirculateGetPaged,
  type SampleCirculateRecord,
  type SamplePlace,
} from '@/services/warehousecenter/sampleCirculate';

import { SampleClothesCard } from './SampleClothesCard';

type Operation = ListOperation<SampleCirculateRecord>;

const searchFields = ['uniqueCode', 'sampleCode', 'sampleName'];
const filterData: FilterDefinition[] = [
  {
    type: 'select',
    title: '借还状态',
    key: 'status',
    fieldType: 'integer',
    showBar: true,
    data: choicesOf(circulationStates),
  },
  { type: 'staff', title: '关联人员', showBar: true },
  { type: 'multiple', title: '品牌', key: 'brandId', baseDataKey: 'Brand', showBar: true },
  { type: 'multiple', title: '年份', key: 'yearId', baseDataKey: 'Year' },
  { type: 'multiple', title: '季节', key: 'seasonId', baseDataKey: 'Season' },
  { type: 'multiple', title: '波段', key: 'bandId', baseDataKey: 'Band' },
];

const takeOver: Operation = {
  label: '转借',
  keepsSheet: true,
  call: async (_ids, [record]) => byRecord.passOn(record, await getNextHolder(record), 1),
};

/** Back to where it belongs, or to a place that was chosen. */
const giveBack = (place?: SamplePlace): Operation => ({
  label: '归还',
  keepsSheet: true,
  call: (_ids, [record]) => byRecord.giveBack(record, place),
});

const inBatch = (label: string, tab: Tab): Operation => ({
  label,
  checks: [[({ status }) => status !== RETURNED, '已勾选的数据中，包含状态已归还的数据!']],
  open: (records) => openBatchForm({ currentTab: tab, batch: records }),
});

/** Who has which sample garment. */
export function SampleClothesList() {
  const list = useRef<BaseListHandle<SampleCirculateRecord>>(null);
  const places = useRef<ReturnLocationModalHandle>(null);

  const giveBackElsewhere: Operation = {
    label: '归还',
    open: ([record]) =>
      places.current?.open((place) => list.current?.runOperation(giveBack(place), record)),
  };
  return (
    <>
      <BaseList
        ref={list}
        title="样衣借还"
        placeholder="样衣编号/名称、样衣唯一码"
        api={postSampleCirculateGetPaged}
        searchFields={searchFields}
        filterData={filterData}
        listRender={{ list: SampleClothesCard }}
        listPressFn={({ id }) => router.push({ pathname: '/sampleClothes/detail', params: { id } })}
        operations={{
          nameOf: ({ sampleCode }) => sampleCode,
          forRow: ({ status, warehouseStatus }) => {
            if (status === RETURNED) return [];
            return [takeOver, warehouseStatus === 0 ? giveBackElsewhere : giveBack()];
          },
          buttons: [inBatch('转借', ITab.SUBTENANCY), inBatch('归还', ITab.RETURN)],
        }}
        handleAdd={() => openBatchForm()}
        listStyle={panel}
      />
      <ReturnLocationModal ref={places} />
    </>
  );
}
