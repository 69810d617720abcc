import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';

import { IProgress } from '@/business/ProofingScan/progress';
import { RemarkTextArea } from '@/components/Form/RemarkTextArea';
import { space, text } from '@/components/theme';
import type { MyTaskDto } from '@/services/developecenter/proofingOrder';
import { proofingScanStore } from '@/store/proofingScanStore';

import { remarkOf } from './remarkOf';

type Props = { task: MyTaskDto; onTyping: (isTyping: boolean) => void };

/** Goes out with the next report on the task. */
export function Remark({ task, onTyping }: Props) {
  const value = useStore(proofingScanStore, (state) => remarkOf(task, state));
  return (
    <View style={styles.box}>
      <Text style={text.strong}>备注</Text>
      <RemarkTextArea
        title="备注"
        value={value}
        onChangeValue={(typed) =>
          proofingScanStore.getState().changeRemarkListValue(typed, task.id)
        }
        onFocus={() => onTyping(true)}
        onBlur={() => onTyping(false)}
        disabled={task.progress === IProgress.COMPLETED}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { gap: space.s } });
