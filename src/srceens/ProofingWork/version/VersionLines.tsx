import { StyleSheet, Text, View } from 'react-native';

import { skuText } from '@/business/ProofingScan/shares';
import { Card } from '@/components/Card/Card';
import { FormItem } from '@/components/Form/FormItem';
import { BaseImage } from '@/components/Image/BaseImage';
import { color, radius, space, text } from '@/components/theme';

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
          <BaseImage
            url={line.imageUrl}
            width={48}
            height={48}
            contentFit="cover"
            style={styles.picture}
          />
          <View style={styles.sku}>
            <Text style={text.body}>{skuText(line)}</Text>
            <FormItem
              name={`dataList.${index}.qty`}
              componentType="arrowsNumber"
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
  picture: { width: 48, height: 48, borderRadius: radius.m },
  sku: { flex: 1, gap: space.xs },
});
