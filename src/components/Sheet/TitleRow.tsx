import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { color, space, text } from '@/components/theme';

type Props = { title: string; isCentred?: boolean; onClose: () => void };

/** The first row of a sheet or a dialog. */
export function TitleRow({ title, isCentred = false, onClose }: Props) {
  return (
    <View style={styles.row}>
      <Text role="heading" numberOfLines={1} style={[styles.title, isCentred && styles.centred]}>
        {title}
      </Text>
      <Pressable role="button" aria-label="关闭" onPress={onClose} style={styles.close}>
        <Icon name="a-tongyongaRX" size={20} color={color.secondary} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 56, paddingLeft: space.m },
  title: { ...text.strong, flex: 1 },
  // As much space at its left as the cross takes at its right.
  centred: { ...text.title, paddingLeft: 20 + space.m, textAlign: 'center' },
  close: { height: 56, justifyContent: 'center', paddingHorizontal: space.m },
});
