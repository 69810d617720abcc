import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { RunningLabel } from '@/components/Button/RunningLabel';
import { color, space, text } from '@/components/theme';
import { useSubmit } from '@/utils/useSubmit';

type Props = { title: string; onCancel: () => void; onConfirm: () => Promise<unknown> };

export function PickerHeader({ title, onCancel, onConfirm }: Props) {
  const confirm = useSubmit(onConfirm);
  return (
    <View style={styles.row}>
      <Pressable role="button" onPress={onCancel} style={styles.action}>
        <Text style={text.muted}>取消</Text>
      </Pressable>
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Pressable
        role="button"
        aria-busy={confirm.isRunning}
        onPress={confirm}
        style={styles.action}
      >
        <RunningLabel isRunning={confirm.isRunning} color={color.primary}>
          <Text style={text.link}>确定</Text>
        </RunningLabel>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 56 },
  action: { height: 56, justifyContent: 'center', paddingHorizontal: space.l },
  title: { ...text.title, flex: 1, textAlign: 'center' },
});
