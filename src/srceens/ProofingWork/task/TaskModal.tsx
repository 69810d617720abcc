import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { IProgress } from '@/business/ProofingScan/progress';
import { ReportDialogs } from '@/business/ProofingScan/ReportDialogs';
import { isPickable, SharePick } from '@/business/ProofingScan/SharePick';
import { ShareRow } from '@/business/ProofingScan/ShareRow';
import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { Switch } from '@/components/Form/Switch';
import type { IconName } from '@/components/Icon/glyphs';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { space, text } from '@/components/theme';
import type { MyTaskDto } from '@/services/developecenter/proofingOrder';
import { useUserId } from '@/store/useUserId';
import { asList } from '@/utils/asList';

import { useTaskReport } from './useTaskReport';

/** The progress that is reported. */
export type TaskMode = 1 | 2 | 3;

const modes: Record<TaskMode, { label: string; icon: IconName }> = {
  [IProgress.INPROGRESS]: { label: '继续', icon: 'yousanjiao' },
  [IProgress.PAUSED]: { label: '暂停', icon: 'zanting' },
  [IProgress.COMPLETED]: { label: '完成', icon: 'a-tongyongaHduigou' },
};

type Props = { task: MyTaskDto; mode: TaskMode | null; onClose: () => void };

/** Reports on one SKU of a shared task, and on others that the user makes of it. */
export function TaskModal({ task, mode, onClose }: Props) {
  return (
    <BottomSheetModal
      title={`${mode ? modes[mode].label : ''}任务`}
      visible={mode !== null}
      onClose={onClose}
    >
      {mode && <OwnShares task={task} mode={mode} onClose={onClose} />}
    </BottomSheetModal>
  );
}

function OwnShares({ task, mode, onClose }: Props & { mode: TaskMode }) {
  const userId = useUserId();
  const [picked, setPicked] = useState<string[]>([]);
  const { report, toReport, dialogs } = useTaskReport(task, onClose);

  const shares = asList(task.skuDtos);
  const current = shares.find(({ reportId }) => reportId === task.reportId);
  const others = shares.filter(
    (share) => share !== current && userId && share.chargePersonId === userId,
  );
  const open = others.filter((share) => isPickable(share, userId));
  const { label, icon } = modes[mode];
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={text.strong}>当前要完成的SKU</Text>
        <ShareRow share={current} />
        <View style={styles.head}>
          <Text style={text.strong}>同时完成其他SKU</Text>
          <Switch
            aria-label="同时完成其他SKU"
            value={open.length > 0 && picked.length === open.length}
            onValueChange={(isOn) => setPicked(isOn ? open.map(({ reportId }) => reportId) : [])}
          />
        </View>
        {others.map((share) => (
          <SharePick
            key={share.reportId}
            share={share}
            userId={userId}
            picked={picked}
            onChange={setPicked}
          />
        ))}
      </ScrollView>
      <ButtonWrapper
        icon={icon}
        style={styles.footer}
        btnStyle={styles.button}
        onPress={() => void report(toReport(mode, picked))}
        isRunning={report.isRunning}
      >
        {label}
      </ButtonWrapper>
      <ReportDialogs {...dialogs} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { minHeight: 400, gap: space.s, paddingHorizontal: space.m },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: space.s,
  },
  footer: { padding: space.m },
  button: { height: 40 },
});
