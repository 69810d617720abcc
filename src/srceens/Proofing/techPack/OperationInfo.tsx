import { StyleSheet, Text, View } from 'react-native';

import { color, panel, space, text } from '@/components/theme';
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
  card: { ...panel, gap: space.xs, padding: space.m },
  text: { ...text.small },
  label: { color: color.secondary },
});
