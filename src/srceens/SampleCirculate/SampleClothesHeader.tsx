import { StyleSheet, Text, View } from 'react-native';

import { GarmentPicture } from '@/business/SampleGarment/GarmentPicture';
import { circulationStates, IN_WAREHOUSE } from '@/business/SampleGarment/states';
import { StatusWrapper, type StatusOption } from '@/components/Status/StatusWrapper';
import { panel, space, text } from '@/components/theme';
import type { SampleCirculateDetail } from '@/services/warehousecenter/sampleCirculate';
import { formatText } from '@/utils/format';

import { GarmentFacts } from './GarmentFacts';

const states: StatusOption<number>[] = [
  { value: IN_WAREHOUSE, label: '在库', status: 'success', icon: 'dui' },
  ...circulationStates,
];

export function SampleClothesHeader({ record }: { record: SampleCirculateDetail }) {
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.code}>
          {formatText(record.sampleCode)}
        </Text>
        <StatusWrapper value={record.status} options={states} />
      </View>
      <View style={styles.body}>
        <GarmentPicture url={record.imgUrl} size={96} />
        <GarmentFacts record={record} withType />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, gap: space.s, marginHorizontal: space.m, padding: space.m },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  code: { ...text.strong, flex: 1 },
  body: { flexDirection: 'row', gap: space.m },
});
