import { router } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { CapsuleButton } from '@/components/Button/CapsuleButton';
import { Empty } from '@/components/Empty/Empty';
import { ConfirmModal } from '@/components/Sheet/ConfirmModal';
import { Fact } from '@/components/Text/Fact';
import { color, panel, space, text } from '@/components/theme';
import { Rings } from '@/components/Timeline/Rings';
import { Toast } from '@/components/Toast/Toast';
import {
  deleteProductionFollowUpIdReportProgress,
  type ProductionFollowUp,
} from '@/services/oms/productionFollowUp';
import { asList } from '@/utils/asList';
import { DATE_TIME_FORMAT } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';

import { NodeFigures } from './NodeFigures';
import { ReportRecord } from './ReportRecord';

type Props = {
  followUp: ProductionFollowUp | null;
  /** The place of the chosen node. */
  place: number;
  onChoose: (nodeId: string) => void;
  /** Makes the same change to the loaded record that the platform has just made to the stored one. */
  correct: (change: (followUp: ProductionFollowUp) => ProductionFollowUp) => void;
  reload: () => Promise<void>;
};

/** What was reported on each node. */
export function ReportLog({ followUp, place, onChoose, correct, reload }: Props) {
  const nodes = asList(followUp?.productionNodes);
  const node = nodes[place];
  const isStart = node !== undefined && place === 0;
  const isEnd = nodes.length > 1 && place === nodes.length - 1;
  const records = isStart || isEnd ? [] : asList(node?.reportRecords);
  const [removed, setRemoved] = useState<Record<'nodeId' | 'reportId', string>>();
  const [isAsking, setAsking] = useState(false);
  const id = followUp?.id ?? '';

  const remove = async () => {
    if (!removed) return;
    await deleteProductionFollowUpIdReportProgress({
      id,
      productionNodeId: removed.nodeId,
      reportRecordId: removed.reportId,
    });
    Toast.success('删除成功');
    setAsking(false);
    correct((held) => ({
      ...held,
      productionNodes: asList(held.productionNodes).map((one) => ({
        ...one,
        reportRecords: asList(one.reportRecords).filter(({ id }) => id !== removed.reportId),
      })),
    }));
    // The platform counts anew how far the node is.
    await reload();
  };

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <NodeChips
        names={nodes.map(({ productionNodeName }) => productionNodeName)}
        place={place}
        onPress={(index) => onChoose(nodes[index].id)}
      />
      {isStart && (
        <View style={styles.card}>
          <Fact label="当前进度: " value={`${node.completedRate ?? 0}%`} />
          <Fact label="下单时间: " value={phoneTime(node.actualBeginTime, DATE_TIME_FORMAT)} />
          <Fact label="期望交付时间: " value={phoneTime(followUp?.expectDeliveryDate)} />
        </View>
      )}
      {!isStart && !isEnd && (
        <View style={styles.card}>
          <NodeFigures
            node={node}
            state={
              node?.isCompleted
                ? { title: '状态', value: '已完成', color: color.success }
                : { title: '状态', value: '进行中', color: color.warning }
            }
          />
        </View>
      )}
      <View style={styles.card}>
        <Text role="heading" style={text.strong}>
          汇报记录
        </Text>
        {records.length === 0 && (
          <View style={styles.empty}>
            <Empty />
          </View>
        )}
        <Rings data={records}>
          {(record) => (
            <ReportRecord
              record={record}
              onEdit={
                node?.isCompleted
                  ? undefined
                  : () =>
                      router.push({
                        pathname: '/oms/followOrder/progress/[id]',
                        params: { id: record.id, fid: id, pid: node?.id },
                      })
              }
              onRemove={() => {
                setRemoved({ nodeId: node?.id, reportId: record.id });
                setAsking(true);
              }}
            />
          )}
        </Rings>
      </View>
      <ConfirmModal visible={isAsking} onClose={setAsking} handleConfirm={remove}>
        请确认是否需要删除？
      </ConfirmModal>
    </ScrollView>
  );
}

type ChipsProps = { names: string[]; place: number; onPress: (place: number) => void };

function NodeChips({ names, place, onPress }: ChipsProps) {
  const strip = useRef<ScrollView>(null);
  const hasNames = names.length > 0;
  useEffect(() => {
    if (hasNames) strip.current?.scrollTo({ x: place * 48 });
  }, [hasNames, place]);
  if (!hasNames) return null;
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      {names.map((name, index) => (
        <CapsuleButton
          key={index}
          title={name}
          isActive={index === place}
          onPress={() => onPress(index)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.s, paddingHorizontal: space.m, paddingBottom: space.m },
  strip: { flexGrow: 0 },
  chips: { gap: space.s },
  card: { ...panel, gap: space.s, padding: space.m },
  empty: { height: 160 },
});
