import { StyleSheet, Text, View } from 'react-native';

import { GarmentPicture } from '@/business/SampleGarment/GarmentPicture';
import { Card } from '@/components/Card/Card';
import { ArrowsNumber } from '@/components/Form/ArrowsNumber';
import { color, space, text } from '@/components/theme';
import { skuText } from '@/utils/text';

import { AddSkuButton } from '../AddSkuButton';
import { RemoveButton } from '../RemoveButton';
import { useSkuLines } from '../useSkuLines';

/** How many of each SKU are to be made. */
export function VersionLines() {
  const { lines, removed, remove, takeBack } = useSkuLines('dataList');
  return (
    <Card title="打样SKU">
      {lines.map((line, index) => (
        <View key={line.key} style={[styles.line, index > 0 && styles.later]}>
          <GarmentPicture url={line.imageUrl} size={48} />
          <View style={styles.sku}>
            <Text style={text.body}>{skuText(line)}</Text>
            <ArrowsNumber
              name={`dataList.${index}.qty`}
              title={skuText(line)}
              numberComponents={{ mode: 'decimal' }}
            />
          </View>
          <RemoveButton line={line} onPress={() => remove(index)} />
        </View>
      ))}
      <AddSkuButton removed={removed} takeBack={takeBack} />
    </Card>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m, paddingVertical: space.m },
  later: { borderTopWidth: 1, borderTopColor: color.background },
  sku: { flex: 1, gap: space.xs },
});
