import { router } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { ConfirmModal } from '@/components/Sheet/ConfirmModal';
import { Toast } from '@/components/Toast/Toast';
import { color, radius, space } from '@/components/theme';
import {
  postResearchArchiveReviewBatchDelete,
  postResearchArchiveReviewGetRecords,
  type ReviewRecordDto,
} from '@/services/developecenter/researchArchiveReview';
import { asList } from '@/utils/asList';
import { useLoad } from '@/utils/useLoad';

import { OrderHeader } from '../OrderHeader';
import { ProofingPage } from '../ProofingPage';
import { useLeaveReview } from '../useLeaveReview';
import { ReviewEntry } from './ReviewEntry';
import { ReviewRecordDetailModal } from './ReviewRecordDetailModal';

type Props = { proofingOrderId: string; raId: string };

/** What has been said of the sample of an order so far. */
export function ReviewRecord({ proofingOrderId, raId }: Props) {
  const leave = useLeaveReview();
  const load = useLoad(
    postResearchArchiveReviewGetRecords,
    { researchArchiveId: raId, proofingOrderId },
    { refreshOnReturn: true },
  );
  const [shownId, setShownId] = useState('');
  // Looked up in the loaded list: a deleted record isn't shown any longer, even if its deletion got no reply.
  const records = asList(load.data?.records);
  const shown = (shownId && records.find(({ recordId }) => recordId === shownId)) || null;
  const [toDelete, setToDelete] = useState<ReviewRecordDto | null>(null);

  const edit = (orderId: string, researchArchiveId: string, recordId: string) =>
    router.push({
      pathname: '/proofing/sampleReview/[id]',
      params: {
        id: orderId,
        proofingOrderId: orderId,
        raId: researchArchiveId,
        recordId,
        type: 'edit',
      },
    });
  const remove = async ({ recordId }: ReviewRecordDto) => {
    await postResearchArchiveReviewBatchDelete({ recordIds: [recordId] });
    Toast.success('删除成功');
    setToDelete(null);
    setShownId('');
    void load.reload();
  };
  return (
    <ProofingPage title="评审记录" onBack={leave}>
      <View style={styles.order}>
        <OrderHeader proofingOrderId={proofingOrderId} />
      </View>
      <ScrollView style={styles.list} contentContainerStyle={styles.content}>
        <Loaded load={load}>
          {(reply) => {
            if (records.length === 0) return <Empty />;
            return records.map((record, index) => (
              <ReviewEntry
                key={record.recordId}
                record={record}
                isLast={index === records.length - 1}
                onEdit={() =>
                  edit(record.proofingOrderId, reply?.researchArchiveId ?? raId, record.recordId)
                }
                onDelete={() => setToDelete(record)}
                onOpen={() => setShownId(record.recordId)}
              />
            ));
          }}
        </Loaded>
      </ScrollView>
      <ReviewRecordDetailModal
        curReview={shown}
        onClose={() => setShownId('')}
        onEdit={({ recordId }) => {
          setShownId('');
          edit(proofingOrderId, raId, recordId);
        }}
        onDelete={setToDelete}
      />
      <ConfirmModal
        type="delete"
        message={shown ? '确定删除此评审记录?' : '是否需要删除该评审数据'}
        visible={toDelete !== null}
        onClose={() => setToDelete(null)}
        handleConfirm={() => toDelete && remove(toDelete)}
      />
    </ProofingPage>
  );
}

const styles = StyleSheet.create({
  order: { paddingHorizontal: space.m },
  list: {
    marginHorizontal: space.m,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    backgroundColor: color.white,
  },
  // The pictures overhang the line.
  content: { flexGrow: 1, padding: space.m, paddingLeft: space.xl + space.s },
});
