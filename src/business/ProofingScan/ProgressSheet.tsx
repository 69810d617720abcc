import { router, useIsFocused } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { Pressable } from '@/components/Button/Pressable';
import { EmptyCompact } from '@/components/Empty/Empty';
import { WebIcon } from '@/components/Icon/Icon';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { Toast } from '@/components/Toast/Toast';
import { color, panel, space, text } from '@/components/theme';
import type { NodeDetailDto } from '@/services/developecenter/proofingOrder';
import { proofingScanStore } from '@/store/proofingScanStore';
import { useUserId } from '@/store/useUserId';
import { asList } from '@/utils/asList';
import { tellStale } from '@/utils/changes';
import { useLater } from '@/utils/useLater';

import { MultiplePeopleTaskModal, type Picking } from './MultiplePeopleTaskModal';
import { actionsOf } from './nodeRules';
import { NodeRow } from './NodeRow';
import { IProgress } from './progress';
import { ProofingBaseInfo } from './ProofingBaseInfo';
import { ReportDialogs } from './ReportDialogs';
import { useNodeReport } from './useNodeReport';

type Props = { visible: boolean; onClose: () => void; isAboveTasks: boolean };

export function ProgressSheet({ visible, onClose, isAboveTasks }: Props) {
  const userId = useUserId();
  const order = useStore(proofingScanStore, (state) => state.scanDetail?.archiveDto);
  const nodes = asList(useStore(proofingScanStore, (state) => state.scanDetail?.nodeDetailDtos));
  const [picking, setPicking] = useState<Picking | null>(null);
  const isFocused = useIsFocused();
  const later = useLater(visible && isFocused);

  const refresh = async () => {
    const { getProofingDetail, isCloseProgressModal, barCode } = proofingScanStore.getState();
    const detail = await getProofingDetail().catch(tellStale);
    if (!detail?.isMyTask || !isCloseProgressModal || isAboveTasks) return;
    later(() => {
      onClose();
      router.push({ pathname: '/proofing/myTask/[id]', params: { id: barCode } });
    });
  };
  const { report, askToFinish, dialogs } = useNodeReport(() => {
    Toast.success('操作成功');
    return refresh();
  });

  const act = (node: NodeDetailDto, progress: number) => {
    const { multiParticipation, nodeName, poNodeId, reportId, skuDtos } = node;
    const isClaim = actionsOf(node, userId) === 'claim';
    if (multiParticipation && isClaim && !skuDtos?.length) {
      Toast.fail('暂无数据');
      return;
    }
    if (multiParticipation && (isClaim || progress === IProgress.COMPLETED)) {
      setPicking({ node, progress });
      return;
    }
    const reportIds = reportId ? [reportId] : [];
    const change = { nodeName, poNodeId, reportIds, progress };
    if (progress === IProgress.COMPLETED) askToFinish(change);
    else void report(change);
  };

  const open = (pathname: '/proofing/reviewRecord/[id]' | '/proofing/sampleReview/[id]') => {
    if (!order) return;
    const { poId, raId } = order;
    onClose();
    // From there, the arrow leads back to this sheet.
    const params = { id: raId, proofingOrderId: poId, raId, flag: 'openScan' };
    router.push({ pathname, params });
  };
  return (
    <>
      <BottomSheetModal title="打样进度" visible={visible} onClose={onClose}>
        <ScrollView style={styles.list} contentContainerStyle={styles.content}>
          <ProofingBaseInfo />
          {nodes.length === 0 && (
            <View style={styles.empty}>
              <EmptyCompact content="暂未设置打样节点" />
            </View>
          )}
          {nodes.map((node, index) => (
            <NodeRow
              key={node.nodeId}
              node={node}
              number={index + 1}
              isLast={index === nodes.length - 1}
              actions={actionsOf(node, userId)}
              onAct={(progress) => act(node, progress)}
            />
          ))}
        </ScrollView>
        <View style={styles.footer}>
          <Pressable
            role="button"
            onPress={() => open('/proofing/reviewRecord/[id]')}
            style={styles.link}
          >
            <WebIcon name="lishijilu" size={16} color={color.primary} />
            <Text style={text.link}>评审记录</Text>
          </Pressable>
          <ButtonWrapper onPress={() => open('/proofing/sampleReview/[id]')}>
            样衣评审
          </ButtonWrapper>
        </View>
      </BottomSheetModal>
      <MultiplePeopleTaskModal
        picking={picking}
        onClose={() => setPicking(null)}
        refresh={refresh}
      />
      <ReportDialogs {...dialogs} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flexShrink: 1, backgroundColor: color.background },
  // On a small phone the list gives way to the footer.
  content: { minHeight: 500, padding: space.m },
  empty: { ...panel, paddingVertical: space.l },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 56,
    paddingHorizontal: space.m,
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: space.xs, height: 56 },
});
