import { Platform, StyleSheet, Text } from 'react-native';

import { text } from '@/components/theme';

/** A long name loses its middle, and so keeps its extension. */
export function FileName({ children }: { children?: string | null }) {
  return (
    <Text ellipsizeMode="middle" numberOfLines={Platform.OS === 'ios' ? 2 : 1} style={styles.name}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ name: { ...text.note } });
