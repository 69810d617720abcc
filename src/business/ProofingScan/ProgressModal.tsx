import { useImperativeHandle, useState, type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';

import { EmptyCompact } from '@/components/Empty/Empty';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { color, panel, space } from '@/components/theme';
import { proofingScanStore } from '@/store/proofingScanStore';
import { useHasBeen } from '@/utils/useHasBeen';

import { NodeRow } from './NodeRow';
import { ProofingBaseInfo } from './ProofingBaseInfo';

export type ProgressModalHandle = { open: () => void; hidden: () => void };

/** How far the scanned proofing order is, node by node. */
export function ProgressModal({ ref }: { ref: Ref<ProgressModalHandle> }) {
  const [isOpen, setOpen] = useState(false);
  const hidden = () => setOpen(false);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), hidden }));
  const hasBeenOpen = useHasBeen(isOpen);
  if (!hasBeenOpen) return null;
  return (
    <BottomSheetModal title="打样进度" visible={isOpen} onClose={hidden}>
      <NodeList />
    </BottomSheetModal>
  );
}

function NodeList() {
  const nodes = useStore(proofingScanStore, (state) => state.scanDetail?.nodeDetailDtos) ?? [];
  return (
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
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { minHeight: 500, flexShrink: 1, backgroundColor: color.background },
  content: { padding: space.m },
  empty: { ...panel, paddingVertical: space.l },
});
