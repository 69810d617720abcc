import { StyleSheet, Text, View } from 'react-native';

import { GarmentPicture } from '@/business/SampleGarment/GarmentPicture';
import { Card } from '@/components/Card/Card';
import { ArrowsNumber } from '@/components/Form/ArrowsNumber';
import { FormItem } from '@/components/Form/FormItem';
import { Fact } from '@/components/Text/Fact';
import { color, radius, space, text } from '@/components/theme';
import { formatText } from '@/utils/format';
import { skuText } from '@/utils/text';
import { useGetCache } from '@/utils/useGetCache';

import { AddSkuButton } from '../AddSkuButton';
import { RemoveButton } from '../RemoveButton';
import { useSkuLines } from '../useSkuLines';
import type { StorageLine } from './inOrder';

/** What goes into the warehouse, SKU by SKU, and where in it. */
export function StorageLines({ locations }: { locations: string[] }) {
  const { lines, removed, remove, takeBack } = useSkuLines<StorageLine>('details');
  const { numberOfDigits } = useGetCache();
  return (
    <Card title="入库明细">
      {lines.map((line, index) => (
        <View key={line.key} style={[styles.line, index > 0 && styles.later]}>
          <View style={styles.sku}>
            <GarmentPicture url={line.imageUrl} size={64} />
            <View style={styles.texts}>
              <Text style={text.strong}>{formatText(line.sampleCode)}</Text>
              <Text style={text.small}>{skuText(line)}</Text>
              <Fact numberOfLines={1} label="样板类型:" value={line.templateTypeName} />
            </View>
            <RemoveButton line={line} onPress={() => remove(index)} />
          </View>
          <View style={styles.quantity}>
            <ArrowsNumber name={`details.${index}.qty`} title={skuText(line)} />
          </View>
          <View style={styles.field}>
            <FormItem
              name={`details.${index}.location`}
              title="货位"
              componentType="select"
              options={locations.map((name) => ({ value: name, label: name }))}
            />
          </View>
          <View style={styles.field}>
            <FormItem
              name={`details.${index}.unitPrice`}
              title="单价"
              componentType="number"
              numberComponents={{ mode: 'decimal', places: numberOfDigits }}
            />
          </View>
        </View>
      ))}
      <AddSkuButton removed={removed} takeBack={takeBack} />
    </Card>
  );
}

const styles = StyleSheet.create({
  line: { paddingVertical: space.m },
  later: { borderTopWidth: 1, borderTopColor: color.background },
  sku: { flexDirection: 'row', gap: space.m },
  texts: { flex: 1 },
  quantity: { flexDirection: 'row', justifyContent: 'flex-end', marginVertical: space.s },
  field: {
    marginTop: space.s,
    paddingHorizontal: space.m,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
});
