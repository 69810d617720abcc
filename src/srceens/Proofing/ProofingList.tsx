import { router } from 'expo-router';
import { StyleSheet } from 'react-native';

import { BaseList } from '@/components/BaseList/BaseList';
import type { FilterDefinition } from '@/components/BaseList/query';
import { panel } from '@/components/theme';
import { postProofingOrderPageList } from '@/services/developecenter/proofingOrder';

import { ProofingListCard } from './ProofingListCard';
import { auditStateOptions, proofingStateOptions } from './status';

const searchFields = ['sampleName', 'sampleCode', 'proofingCode'];
const filterData: FilterDefinition[] = [
  {
    type: 'select',
    title: '单据状态',
    key: 'auditState',
    fieldType: 'integer',
    showBar: true,
    data: auditStateOptions,
  },
  {
    type: 'select',
    title: '打样进度',
    key: 'proofingState',
    fieldType: 'integer',
    showBar: true,
    data: proofingStateOptions,
  },
];

export function ProofingList() {
  return (
    <BaseList
      title="打样需求"
      api={postProofingOrderPageList}
      searchFields={searchFields}
      filterData={filterData}
      listRender={{ list: ProofingListCard }}
      listPressFn={({ id }) => router.push({ pathname: '/proofing/detail/[id]', params: { id } })}
      listStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { ...panel },
});
