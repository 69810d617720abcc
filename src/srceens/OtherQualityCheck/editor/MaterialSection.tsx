import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { toOptions, useQcDictionary } from '@/business/QualityCheck/choices';
import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { panel, space } from '@/components/theme';
import { asList } from '@/utils/asList';

import { MaterialTable, type MaterialLine } from '../MaterialTable';
import type { Reference } from '../useReference';
import { ManualTitle } from './ManualTitle';
import { Verdict } from './Verdict';

/** Whether the materials are the right ones, with their list at hand. */
export function MaterialSection({ materials }: Pick<Reference, 'materials'>) {
  const [isOpen, setOpen] = useState(false);
  const uses = toOptions(useQcDictionary().UseType);
  const lines = asList<MaterialLine>(materials.data?.treeList).map((line) => ({
    ...line,
    useTypeName: uses.find(({ value }) => value === line.useTypeId)?.label,
  }));
  return (
    <View style={styles.card}>
      <ManualTitle title="物料清单" onPress={() => setOpen(true)} />
      <View style={styles.verdict}>
        <Verdict name="bOMQualified" label="物料清单" />
      </View>
      <BottomSheetModal title="物料清单" visible={isOpen} onClose={setOpen}>
        <ScrollView contentContainerStyle={styles.sheet}>
          <Loaded load={materials}>
            {() => (lines.length > 0 ? <MaterialTable data={lines} /> : <Empty />)}
          </Loaded>
        </ScrollView>
      </BottomSheetModal>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, flexDirection: 'row', marginBottom: space.s, paddingHorizontal: space.m },
  verdict: { flex: 1 },
  sheet: { paddingHorizontal: space.m, paddingBottom: space.m },
});
