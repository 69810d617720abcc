import { useLocalSearchParams } from 'expo-router';
import { useRef } from 'react';

import { BaseList, type BaseListHandle } from '@/components/BaseList/BaseList';
import { OperationModal, type OperationModalHandle } from '@/components/BaseList/OperationModal';
import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { Toast } from '@/components/Toast/Toast';
import {
  postProofingOrderPageList,
  type ProofingOrderListItem,
} from '@/services/developecenter/proofingOrder';

import { filterData, ProofingCard, ProofingTile } from '../../ProofingCard';

const operations = [
  { label: '审核', value: 'audit' },
  { label: '反审核', value: 'antiAudit' },
  { label: '作废', value: 'cancel' },
] as const;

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
        handleAdd={() => Toast('新增')}
        multipleFooterComponent={() => (
          <ButtonWrapper onPress={() => sheet.current?.open()}>批量操作</ButtonWrapper>
        )}
      />
      <OperationModal
        ref={sheet}
        title={name}
        btnList={operations}
        onChange={async (operation) => {
          sheet.current?.hidden();
          const count = list.current?.getMultipleSelectItems().length;
          await list.current?.refresh();
          list.current?.resetMultipleStatus();
          Toast.success(`${operation} ${count}`);
        }}
      />
    </>
  );
}
