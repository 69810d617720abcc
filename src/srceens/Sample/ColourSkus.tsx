import { StyleSheet, Text, View } from 'react-native';

import { color, radius, space, text } from '@/components/theme';
import type { ResearchArchiveSku } from '@/services/developecenter/researchArchive';

import { ColourPicture } from './ColourPicture';
import type { SkuColourGroup } from './colourGroups';
import { EnableMark } from './EnableMark';

// The list has to know how high a colour is before it draws it.
const headHeight = 96;
const blockHeight = 160;
const gap = space.m;

export const heightOf = ({ sizeList }: SkuColourGroup) =>
  headHeight + gap + sizeList.length * (blockHeight + gap);

/** A colour and what it costs in each size. */
export function ColourSkus({ colour }: { colour: SkuColourGroup }) {
  return (
    <View style={styles.colour}>
      <View style={styles.head}>
        <ColourPicture colour={colour} size={headHeight} />
        <View style={styles.names}>
          <Text numberOfLines={1} style={text.strong}>
            {colour.colorName}
          </Text>
          <Text numberOfLines={1} style={text.note}>
            {colour.colorCode}
          </Text>
        </View>
      </View>
      {colour.sizeList.map((sku) => (
        <SkuBlock key={sku.id} sku={sku} />
      ))}
    </View>
  );
}

function SkuBlock({ sku }: { sku: ResearchArchiveSku }) {
  const { sizeName, shapeName, skuCode, costPrice, tagPrice, price, weight, unitId } = sku;
  const lines = [
    ['SKU编码', skuCode],
    ['成本价', `¥ ${costPrice || '0.00'}`],
    ['吊牌价', `¥ ${tagPrice || '0.00'}`],
    ['零售价', `¥ ${price || '0.00'}`],
    ['重量（卷）', `${weight ?? ''}${unitId ?? ''}`],
  ];
  return (
    <View style={styles.block}>
      <View style={styles.title}>
        <Text numberOfLines={1} style={styles.size}>
          {sizeName}
          {shapeName && ` [${shapeName}]`}
        </Text>
        <EnableMark isEnable={sku.isEnable} />
      </View>
      {lines.map(([label, value]) => (
        <View key={label} style={styles.line}>
          <Text style={styles.label}>{label}</Text>
          <Text numberOfLines={1} style={styles.value}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  colour: { gap, paddingBottom: gap },
  head: { flexDirection: 'row', gap: space.m, height: headHeight },
  names: { flex: 1, justifyContent: 'center' },
  block: {
    height: blockHeight,
    paddingHorizontal: space.m,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: space.s, height: 40 },
  size: { ...text.strong, flex: 1 },
  line: { flexDirection: 'row', height: 22 },
  label: { ...text.note, width: 80 },
  value: { ...text.small, flex: 1 },
});
