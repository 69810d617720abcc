import { router, useLocalSearchParams, type Href } from 'expo-router';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { BaseList, type BaseListHandle } from '@/components/BaseList/BaseList';
import { OperationModal, type OperationModalHandle } from '@/components/BaseList/OperationModal';
import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { color, radius } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';
import {
  postProofingOrderPageList,
  type ProofingOrderListItem,
} from '@/services/developecenter/proofingOrder';

import { filterData, ProofingCard, ProofingTile } from '../../ProofingCard';

const operations = [
  { label: '审核', value: '审核' },
  { label: '反审核', value: '反审核' },
  { label: '作废', value: '作废' },
];

/** A list whose route has parameters of its own, with two looks and operations on several rows. */
export default function Meeting() {
  const { name } = useLocalSearchParams<{ id: string; name: string }>();
  const list = useRef<BaseListHandle<ProofingOrderListItem>>(null);
  const sheet = useRef<OperationModalHandle>(null);
  return (
    <>
      <BaseList
        ref={list}
        title={name}
        placeholder="样衣名称/编号"
        api={postProofingOrderPageList}
        searchFields={['sampleName', 'sampleCode']}
        filterData={filterData}
        listRender={{ list: ProofingCard, masonry: ProofingTile }}
        refreshOnReturn
        listPressFn={() => router.push('/detail' as Href)}
        handleAdd={() => Toast('新增')}
        multipleFooterComponent={() => (
          <ButtonWrapper onPress={() => sheet.current?.open()}>批量操作</ButtonWrapper>
        )}
        listStyle={styles.list}
      />
      <OperationModal
        ref={sheet}
        title={name}
        btnList={operations}
        onChange={async (operation) => {
          sheet.current?.hidden();
          const orders = list.current?.getMultipleSelectItems() ?? [];
          await list.current?.refresh();
          list.current?.resetMultipleStatus();
          Toast.success(`成功${operation}${orders.length}条`);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { borderRadius: radius.l, backgroundColor: color.white },
});
