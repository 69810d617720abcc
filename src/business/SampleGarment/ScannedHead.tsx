import { StyleSheet, Text, View } from 'react-native';

import { Fact } from '@/components/Text/Fact';
import { color, panel, radius, space, text } from '@/components/theme';
import type { ScannedSample } from '@/services/warehousecenter/sampleCirculate';
import { formatText } from '@/utils/format';
import { skuText } from '@/utils/text';

import { GarmentPicture } from './GarmentPicture';
import { LENT } from './states';

/** What a scanned label stands for. */
export function ScannedHead({ record }: { record: ScannedSample }) {
  const { sampleCode, uniqueCode, skuCode, status, statusDesc } = record;
  const isPiece = Boolean(uniqueCode);
  return (
    <View style={styles.card}>
      <GarmentPicture url={record.imgUrl} size={96} />
      <View style={styles.texts}>
        <View style={styles.row}>
          <Text numberOfLines={1} style={styles.code}>
            {formatText(sampleCode)}
          </Text>
          {isPiece && <Chip tint={color.primary}>{record.templateTypeName || '-'}</Chip>}
          {isPiece && statusDesc && (
            <Chip tint={status === LENT ? color.warning : color.success}>{statusDesc}</Chip>
          )}
        </View>
        <Text numberOfLines={1} style={text.small}>
          {skuText(record)}
        </Text>
        <Fact label="品牌:" value={record.brandName} numberOfLines={1} />
        <Fact label="设计师:" value={record.designName} numberOfLines={1} />
        {isPiece ? (
          <Fact label="唯一码:" value={uniqueCode} numberOfLines={1} />
        ) : (
          <Fact label="SKU编码:" value={skuCode} numberOfLines={1} />
        )}
      </View>
    </View>
  );
}

function Chip({ tint, children }: { tint: string; children: string }) {
  return <Text style={[styles.chip, { color: tint, borderColor: tint }]}>{children}</Text>;
}

const styles = StyleSheet.create({
  card: {
    ...panel,
    flexDirection: 'row',
    gap: space.m,
    margin: space.m,
    marginBottom: 0,
    padding: space.m,
  },
  texts: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  code: { ...text.strong, flexShrink: 1 },
  chip: { ...text.note, paddingHorizontal: space.xs, borderWidth: 1, borderRadius: radius.s },
});
