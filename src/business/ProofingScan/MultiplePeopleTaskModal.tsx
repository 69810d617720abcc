import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { Toast } from '@/components/Toast/Toast';
import { color, space, text } from '@/components/theme';
import type { NodeDetailDto } from '@/services/developecenter/proofingOrder';
import { useUserId } from '@/store/useUserId';
import { asList } from '@/utils/asList';

import { IProgress, reportedText } from './progress';
import { ReportDialogs } from './ReportDialogs';
import { groupByPerson } from './shares';
import { SharesByPerson } from './SharesByPerson';
import { SharePick } from './SharePick';
import { useNodeReport } from './useNodeReport';

/** The shared node of which SKUs are to be picked, and what is to be reported on them. */
export type Picking = { node: NodeDetailDto; progress: number };

type Props = { picking: Picking | null; onClose: () => void; refresh: () => Promise<unknown> };

/** Lets several people who share a node start or complete their own SKUs of it, and claim free ones. */
export function MultiplePeopleTaskModal({ picking, onClose, refresh }: Props) {
  const isFinish = picking?.progress === IProgress.COMPLETED;
  return (
    <BottomSheetModal
      title={isFinish ? '选择完成的任务' : '选择开始的任务'}
      visible={picking !== null}
      onClose={onClose}
    >
      {picking && <ShareList {...picking} onClose={onClose} refresh={refresh} />}
    </BottomSheetModal>
  );
}

function ShareList({ node, progress, onClose, refresh }: Picking & Omit<Props, 'picking'>) {
  const userId = useUserId();
  const [picked, setPicked] = useState<string[]>([]);
  const people = groupByPerson(asList(node.skuDtos));
  const { report, dialogs } = useNodeReport((done) => {
    const isStart = done.progress === IProgress.INPROGRESS;
    Toast.success(isStart ? '已开始任务' : reportedText[done.progress]);
    onClose();
    return refresh();
  }, onClose);

  const submit = () => {
    const shares = people.flatMap((person) => person.shares);
    const reportIds = shares.map(({ reportId }) => reportId).filter((id) => picked.includes(id));
    if (reportIds.length === 0) Toast.warn('请选择需要完成的任务');
    else void report({ nodeName: node.nodeName, poNodeId: node.poNodeId, reportIds, progress });
  };
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <SharesByPerson people={people} userId={userId} nobody="-">
          {(share) => (
            <SharePick
              key={share.reportId}
              share={share}
              userId={userId}
              picked={picked}
              onChange={setPicked}
            />
          )}
        </SharesByPerson>
      </ScrollView>
      <View style={styles.footer}>
        <Text style={text.body}>
          已选: <Text style={styles.count}>{picked.length}</Text> 个
        </Text>
        <ButtonWrapper onPress={submit} isRunning={report.isRunning}>
          {progress === IProgress.COMPLETED ? '完成任务' : '开始任务'}
        </ButtonWrapper>
      </View>
      <ReportDialogs {...dialogs} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { minHeight: 300, paddingHorizontal: space.m },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 56,
    paddingHorizontal: space.m,
    borderTopWidth: 1,
    borderTopColor: color.background,
  },
  count: { color: color.remove },
});
