import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { IProgress } from '@/business/ProofingScan/progress';
import { ReportDialogs } from '@/business/ProofingScan/ReportDialogs';
import { color, fontSize, radius, space } from '@/components/theme';
import {
  getProofingOrderProofingOrderNodeReportLogsReportId,
  type MyTaskDto,
  type NodeReportLogDto,
} from '@/services/developecenter/proofingOrder';
import { asList } from '@/utils/asList';
import { useSubmit } from '@/utils/useSubmit';

import { ReportRecordModal } from './ReportRecordModal';
import { TaskButton } from './TaskButton';
import { TaskModal, type TaskMode } from './TaskModal';
import { useCountDownTask } from './useCountDownTask';
import { useTaskReport } from './useTaskReport';

/** What can be done with the task on the page above. */
export function ProcessStatus({ task }: { task: MyTaskDto }) {
  const { report, askToFinish, toReport, dialogs } = useTaskReport(task);
  const [mode, setMode] = useState<TaskMode | null>(null);
  const [log, setLog] = useState<NodeReportLogDto[] | null>(null);
  const showLog = useSubmit(async () => {
    const { reportId } = task;
    const question = reportId && { ReportId: reportId };
    setLog(
      question ? asList(await getProofingOrderProofingOrderNodeReportLogsReportId(question)) : [],
    );
  });

  const act = (next: TaskMode) => {
    if (task.multiParticipation) setMode(next);
    else if (next === IProgress.COMPLETED) askToFinish(toReport(next));
    else void report(toReport(next));
  };
  const isCompleted = task.progress === IProgress.COMPLETED;
  return (
    <View style={styles.row}>
      {!isCompleted && (
        <>
          {task.progress === IProgress.INPROGRESS ? (
            <Hinted hint="已开始,点击暂停">
              <TaskButton
                icon="zanting"
                label="暂停"
                size={58}
                onPress={() => act(IProgress.PAUSED)}
              />
            </Hinted>
          ) : (
            <Hinted
              hint={task.progress === IProgress.PAUSED ? '已暂停,点击继续' : '未开始,点击开始'}
            >
              <TaskButton
                icon="yunhang"
                label="继续"
                size={58}
                onPress={() => act(IProgress.INPROGRESS)}
              />
            </Hinted>
          )}
          <TaskButton
            icon="a-tongyongaHduigou"
            label="完成"
            size={98}
            isPrimary
            onPress={() => act(IProgress.COMPLETED)}
          >
            <CountDown key={task.planEndTime} until={task.planEndTime} />
          </TaskButton>
        </>
      )}
      <TaskButton icon="jindu" label="汇报记录" size={isCompleted ? 96 : 56} onPress={showLog} />
      <ReportDialogs {...dialogs} />
      <TaskModal task={task} mode={mode} onClose={() => setMode(null)} />
      <ReportRecordModal log={log} onClose={() => setLog(null)} />
    </View>
  );
}

function CountDown({ until }: { until: string | null | undefined }) {
  const rest = useCountDownTask(until);
  return rest && <Text style={styles.rest}>剩{rest}</Text>;
}

/** A bubble above a button that says what it does. */
function Hinted({ hint, children }: { hint: string; children: React.ReactNode }) {
  return (
    <View>
      <View style={styles.hint}>
        <Text numberOfLines={1} style={styles.hintText}>
          {hint}
        </Text>
      </View>
      {children}
    </View>
  );
}

const hintHeight = 20;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xl,
    minHeight: 122,
    paddingVertical: space.m,
  },
  rest: { fontSize: fontSize.small, fontVariant: ['tabular-nums'], color: color.white },
  hint: {
    position: 'absolute',
    // A phone counts a percentage from the height of the whole row.
    top: -hintHeight - space.xs,
    alignSelf: 'center',
    // Wider than the button: a phone would cut the text to that.
    width: 112,
    borderRadius: radius.s,
    backgroundColor: color.text,
  },
  hintText: {
    fontSize: fontSize.small,
    lineHeight: hintHeight,
    textAlign: 'center',
    color: color.white,
  },
});
