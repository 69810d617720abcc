import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { BaseImage } from '@/components/Image/BaseImage';
import { Fact } from '@/components/Text/Fact';
import { color, radius, space, text } from '@/components/theme';
import type { ResearchArchiveProcess } from '@/services/developecenter/researchArchive';
import { addressOf } from '@/utils/addressOf';
import { toPercent } from '@/utils/amount';

/** Who carries out the processes, and what they cost. */
export function SpecialProcessDetail({ data }: { data: ResearchArchiveProcess[] }) {
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      {data.map((process) => (
        <View key={process.id} style={styles.process}>
          <View style={styles.head}>
            <Text numberOfLines={1} style={styles.name}>
              {process.processName}
            </Text>
            <Text numberOfLines={1} style={styles.supplier}>
              {process.supplierName}
            </Text>
          </View>
          <Figures process={process} />
          <View style={styles.position}>
            <Fact label="部位：" value={process.processPosition} />
          </View>
          <Fact label="备注：" value={process.remark} />
        </View>
      ))}
    </ScrollView>
  );
}

function Figures({ process }: { process: ResearchArchiveProcess }) {
  const { imageFile, price, taxRateValue, taxPrice, extraCosts } = process;
  const figures = [
    ['单价', `¥${price || '0.00'}`],
    ['税率', `${toPercent(taxRateValue) || 0}%`],
    ['含税单价', `¥${taxPrice || '0.00'}`],
    ['附加费用', `¥${extraCosts || '0.00'}`],
  ];
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.boxes}
    >
      <BaseImage
        url={addressOf(imageFile)}
        width={56}
        height={56}
        contentFit="cover"
        style={styles.picture}
      />
      {figures.map(([name, value]) => (
        <View key={name} style={styles.box}>
          <Text style={text.small}>{value}</Text>
          <Text style={text.note}>{name}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

const box = { borderRadius: radius.m, backgroundColor: color.background } as const;

const styles = StyleSheet.create({
  content: { paddingHorizontal: space.m, paddingBottom: space.m },
  process: {
    gap: space.s,
    paddingBottom: space.m,
    borderBottomWidth: 1,
    borderBottomColor: color.border,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m, height: 40 },
  name: { ...text.strong, flex: 1 },
  supplier: { ...text.note, flex: 1, textAlign: 'right' },
  strip: { flexGrow: 0 },
  boxes: { gap: space.s },
  picture: {
    width: 56,
    height: 56,
    borderRadius: radius.m,
    borderWidth: 1,
    borderColor: color.border,
  },
  box: {
    ...box,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 52,
    height: 56,
    paddingHorizontal: space.s,
  },
  position: { ...box, padding: space.s },
});
