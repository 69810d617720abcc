import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { ConfirmModal } from '@/components/Sheet/ConfirmModal';
import { color, space, text } from '@/components/theme';

import { IProgress } from './progress';
import type { useNodeReport } from './useNodeReport';

type Props = ReturnType<typeof useNodeReport>['dialogs'];

/** Asks before a task is completed, and names what has to be completed first. */
export function ReportDialogs({ asked, refused, report, onClose }: Props) {
  return (
    <>
      <ConfirmModal
        visible={asked !== null}
        onClose={onClose}
        confirmText="确定完成"
        handleConfirm={() => asked && report(asked)}
      >
        确定完成此任务
      </ConfirmModal>
      <ConfirmModal
        visible={refused !== null}
        onClose={onClose}
        confirmText="立即暂停"
        handleConfirm={() => refused && report({ ...refused.change, progress: IProgress.PAUSED })}
      >
        <View style={styles.refusal}>
          <Icon name="tixing" size={25} color={color.warning} />
          <Text style={styles.text}>{refused?.reason}</Text>
        </View>
      </ConfirmModal>
    </>
  );
}

const styles = StyleSheet.create({
  refusal: { alignItems: 'center', gap: space.s, padding: space.xl },
  text: { ...text.body, textAlign: 'center' },
});
