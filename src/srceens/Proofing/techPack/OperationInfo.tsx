import { StyleSheet, Text, View } from 'react-native';

import { color, fontSize, radius, space } from '@/components/theme';
import type { MaterialReadyInfo } from '@/services/developecenter/proofingOrder';

/** Who said that all materials are there. Once that is taken back, nobody did. */
export function OperationInfo({ info }: { info: MaterialReadyInfo | null | undefined }) {
  const mark = info?.mtDevIsReady === 1 ? info : null;
  return (
    <View style={styles.card}>
      <Text style={styles.text}>
        <Text style={styles.label}>物料齐备操作人: </Text>
        {mark?.mtDevReadyUserName ?? '-'}
      </Text>
      <Text style={styles.text}>
        <Text style={styles.label}>物料齐备操作时间: </Text>
        {mark?.mtDevReayTime ?? '-'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.xs, padding: space.m, borderRadius: radius.l, backgroundColor: color.white },
  text: { fontSize: fontSize.small, lineHeight: 20, color: color.text },
  label: { color: color.secondary },
});
