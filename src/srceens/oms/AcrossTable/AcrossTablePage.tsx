import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BackIcon } from '@/components/Layout/BackIcon';
import { PageTitle } from '@/components/Layout/PageTitle';
import { Table } from '@/components/Table/Table';
import { color, space } from '@/components/theme';
import { holdLandscape } from '@/device/orientation';
import { acrossTableStore } from '@/store/portalStores';

/** The table of a `DataTable` on the whole screen, which is turned on its side until it is closed. */
export function AcrossTablePage() {
  const [table] = useState(acrossTableStore.getState);
  useEffect(holdLandscape, []);
  useEffect(
    () => () => {
      // The next table may be there already.
      if (acrossTableStore.getState() !== table) return;
      acrossTableStore.setState(acrossTableStore.getInitialState(), true);
    },
    [table],
  );
  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.header}>
        <PageTitle style={styles.title}>{table.title || '数据表格'}</PageTitle>
        <BackIcon isClose />
      </View>
      {table.columns.length > 0 && <Table data={table.list} columns={table.columns} />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: space.m, paddingTop: 0, backgroundColor: color.white },
  // The button is wider than its cross. Beyond the edge it would let a finger move the whole page.
  header: { flexDirection: 'row', alignItems: 'center', height: 56, paddingRight: space.s },
  title: { flex: 1 },
});
