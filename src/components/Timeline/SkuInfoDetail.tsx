import { ScrollView, StyleSheet } from 'react-native';

import { maxHeight } from '@/components/Sheet/PopUp';
import { space } from '@/components/theme';
import type { BusinessLogEntry } from '@/services/infrastructurecenter/businessLog';

import { LogEntries } from './LogEntries';

/** A whole log, which comes newest first, told from its beginning. */
export function SkuInfoDetail({ data }: { data: BusinessLogEntry[] }) {
  return (
    <ScrollView showsVerticalScrollIndicator={false} style={styles.list}>
      <LogEntries isLarge entries={[...data].reverse()} newest="last" />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // What the title of the sheet leaves.
  list: { maxHeight: maxHeight - 56, paddingHorizontal: space.m },
});
