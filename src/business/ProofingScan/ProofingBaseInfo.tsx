import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';

import { BaseImage } from '@/components/Image/BaseImage';
import { color, fontSize, radius, space } from '@/components/theme';
import { proofingScanStore } from '@/store/proofingScanStore';
import { formatText } from '@/utils/format';

/** The scanned order and its sample. */
export function ProofingBaseInfo() {
  const order = useStore(proofingScanStore, (state) => state.scanDetail?.archiveDto);
  return (
    <View style={styles.row}>
      <BaseImage
        url={order?.imgUrl}
        width={96}
        height={96}
        contentFit="cover"
        style={styles.picture}
      />
      <View style={styles.lines}>
        <Text style={styles.code}>{formatText(order?.poCode)}</Text>
        <Text style={styles.line}>{formatText(order?.templateTypeName)}</Text>
        <Text style={styles.line}>
          样衣：[{formatText(order?.raCode)}]{formatText(order?.raName)}
        </Text>
        <Text style={styles.line}>设计师：{order?.designer}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: space.m,
    marginBottom: space.m,
    padding: space.m,
    borderRadius: radius.l,
    backgroundColor: color.white,
  },
  picture: { width: 96, height: 96, borderRadius: radius.m },
  lines: { flex: 1, gap: space.xs },
  code: { fontSize: fontSize.body, lineHeight: 20, fontWeight: 'bold', color: color.text },
  line: { fontSize: fontSize.small, lineHeight: 18, color: color.secondary },
});
