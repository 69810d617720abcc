import { Pressable, StyleSheet, Text, View } from 'react-native';

import { color, fontSize, space } from '@/components/theme';
import { useSubmit } from '@/utils/useSubmit';

type Props = { title: string; onCancel: () => void; onConfirm: () => Promise<unknown> };

export function PickerHeader({ title, onCancel, onConfirm }: Props) {
  const confirm = useSubmit(onConfirm);
  return (
    <View style={styles.row}>
      <Pressable role="button" onPress={onCancel} style={styles.action}>
        <Text style={styles.cancel}>取消</Text>
      </Pressable>
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Pressable role="button" onPress={confirm} style={styles.action}>
        <Text style={styles.confirm}>确定</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 56 },
  action: { height: 56, justifyContent: 'center', paddingHorizontal: space.l },
  cancel: { fontSize: fontSize.body, color: color.secondary },
  confirm: { fontSize: fontSize.body, color: color.primary },
  title: {
    flex: 1,
    fontSize: fontSize.title,
    fontWeight: 'bold',
    color: color.text,
    textAlign: 'center',
  },
});
