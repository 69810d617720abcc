import { StyleSheet, Text, View } from 'react-native';

import { Fact } from '@/components/Text/Fact';
import { text } from '@/components/theme';
import type { SampleCirculateRecord } from '@/services/warehousecenter/sampleCirculate';
import { formatDate } from '@/utils/format';
import { skuText } from '@/utils/text';

type Props = {
  record: SampleCirculateRecord;
  /** Names the garment's type, where its picture doesn't. */
  withType?: boolean;
};

/** Which garment it is, and who has had it since when. */
export function GarmentFacts({ record, withType = false }: Props) {
  return (
    <View style={styles.facts}>
      <Text numberOfLines={1} style={text.strong}>
        {skuText(record)}
      </Text>
      {withType && <Fact label="样板类型: " value={record.templateTypeName} numberOfLines={1} />}
      <Fact label="SKU编码: " value={record.skuCode} numberOfLines={1} />
      <Fact label="借出时间: " value={formatDate(record.lengTime)} numberOfLines={1} />
      <Fact label="借样衣人: " value={record.lengUserName} numberOfLines={1} />
    </View>
  );
}

const styles = StyleSheet.create({ facts: { flex: 1 } });
