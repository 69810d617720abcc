import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';

import { BaseImage } from '@/components/Image/BaseImage';
import { Fact } from '@/components/Text/Fact';
import { panel, radius, space, text } from '@/components/theme';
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
        <Text style={text.strong}>{formatText(order?.poCode)}</Text>
        <Text style={styles.line}>{formatText(order?.templateTypeName)}</Text>
        <Fact
          label="样衣："
          value={`[${formatText(order?.raCode)}]${formatText(order?.raName)}`}
          style={styles.line}
        />
        <Fact label="设计师：" value={order?.designer} style={styles.line} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...panel, flexDirection: 'row', gap: space.m, marginBottom: space.m, padding: space.m },
  picture: { width: 96, height: 96, borderRadius: radius.m },
  lines: { flex: 1, gap: space.xs },
  line: { ...text.note },
});
