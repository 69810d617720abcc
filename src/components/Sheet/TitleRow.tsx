import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { color, space, text } from '@/components/theme';

/** The first row of a sheet or a dialog. */
export function TitleRow({ title, onClose }: { title: string; onClose: () => void }) {
  return (
    <View style={styles.row}>
      <Text role="heading" numberOfLines={1} style={styles.title}>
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
  close: { height: 56, justifyContent: 'center', paddingHorizontal: space.m },
});
