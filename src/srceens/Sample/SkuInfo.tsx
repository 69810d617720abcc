import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { SectionCard } from '@/components/Card/SectionCard';
import { FixedHeightPopUp } from '@/components/Sheet/FixedHeightPopUp';
import { space, text } from '@/components/theme';
import type { ResearchArchiveDetail } from '@/services/developecenter/researchArchive';
import { asList } from '@/utils/asList';

import { colourGroups } from './colourGroups';
import { SampleArchiveSkuDetail } from './SampleArchiveSkuDetail';

/** In which colours and sizes a sample is made, and its SKUs in a sheet. */
export function SkuInfo({ data }: { data: ResearchArchiveDetail | null }) {
  const [isOpen, setOpen] = useState(false);
  const groups = colourGroups(data);
  const sizes = asList(data?.sizes).filter(({ isCheck }) => isCheck);
  return (
    <SectionCard title={`SKU (${groups.length}色${sizes.length}码)`} onMore={() => setOpen(true)}>
      <View style={styles.lines}>
        <Line label="颜色" values={groups.map(({ colorName }) => colorName)} />
        <Line label="尺码" values={sizes.map(({ sizeName }) => sizeName)} />
      </View>
      <FixedHeightPopUp title="SKU" visible={isOpen} closeModal={setOpen}>
        <SampleArchiveSkuDetail data={groups} />
      </FixedHeightPopUp>
    </SectionCard>
  );
}

function Line({ label, values }: { label: string; values: string[] }) {
  return (
    <View style={styles.line}>
      <Text style={styles.label}>{label}</Text>
      <Text numberOfLines={1} style={styles.values}>
        {values.join('、')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: space.s },
  line: { flexDirection: 'row' },
  label: { ...text.note, width: 80 },
  values: { ...text.small, flex: 1 },
});
