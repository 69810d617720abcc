import { StyleSheet, Text, View } from 'react-native';

import { text } from '@/components/theme';

import type * as phone from './FileName';

/** Browsers cut a text only at its end, so the last letters stand apart. */
export const FileName: typeof phone.FileName = ({ children }) => (
  <View style={styles.row}>
    <Text numberOfLines={1} style={[styles.name, styles.start]}>
      {children?.slice(0, -6)}
    </Text>
    <Text numberOfLines={1} style={[styles.name, styles.end]}>
      {children?.slice(-6)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  start: { flexShrink: 1 },
  end: { flexShrink: 0 },
  name: { ...text.note },
});
