import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { TechnologyView } from '@/business/QualityCheck/TechnologyView';
import { Loaded } from '@/components/Empty/Loaded';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { Fact } from '@/components/Text/Fact';
import { panel, space } from '@/components/theme';
import { DATE_FORMAT, formatDate } from '@/utils/format';

import type { Reference } from '../useReference';
import { ManualTitle } from './ManualTitle';
import { Verdict } from './Verdict';

/** Whether the garment is made as its instruction says, with that at hand. */
export function TechnologySection({ technology }: Pick<Reference, 'technology'>) {
  const [isOpen, setOpen] = useState(false);
  const { technologyMan, technologyTime } = technology.data ?? {};
  return (
    <View style={styles.card}>
      <ManualTitle title="工艺指示" onPress={() => setOpen(true)} />
      <View style={styles.author}>
        <Fact label="工艺人：" value={technologyMan} />
        <Fact label="工艺时间：" value={formatDate(technologyTime, DATE_FORMAT)} />
      </View>
      <Verdict name="cuttingRequirementQualified" title="裁剪要求" showBorder />
      <Verdict name="subsequentProcessQualified" title="后道工序" showBorder />
      <Verdict name="otherTechnologyQualified" title="其他工艺" />
      <BottomSheetModal title="工艺指示" visible={isOpen} onClose={setOpen}>
        <ScrollView contentContainerStyle={styles.sheet}>
          <Loaded load={technology}>
            {() => <TechnologyView instruction={technology.data} isShort />}
          </Loaded>
        </ScrollView>
      </BottomSheetModal>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, marginBottom: space.s, paddingHorizontal: space.m },
  author: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.xl },
  sheet: { paddingHorizontal: space.m, paddingBottom: space.m },
});
