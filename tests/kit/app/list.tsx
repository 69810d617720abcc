import { router, type Href } from 'expo-router';
import { StyleSheet } from 'react-native';

import { BaseList } from '@/components/BaseList/BaseList';
import { color, radius } from '@/components/theme';
import { postProofingOrderPageList } from '@/services/developecenter/proofingOrder';

import { filterData, ProofingCard } from '../ProofingCard';

const searchFields = ['sampleName', 'sampleCode', 'proofingCode'];

export default function List() {
  return (
    <BaseList
      title="打样需求"
      api={postProofingOrderPageList}
      searchFields={searchFields}
      filterData={filterData}
      listRender={{ list: ProofingCard }}
      listPressFn={() => router.push('/detail' as Href)}
      listStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { borderRadius: radius.l, backgroundColor: color.white },
});
