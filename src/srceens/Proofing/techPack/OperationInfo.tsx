import { StyleSheet, View } from 'react-native';

import { Fact } from '@/components/Text/Fact';
import { panel, space } from '@/components/theme';
import type { MaterialReadyInfo } from '@/services/developecenter/proofingOrder';

/** Who said that all materials are there. Once that is taken back, nobody did. */
export function OperationInfo({ info }: { info: MaterialReadyInfo | null | undefined }) {
  const mark = info?.mtDevIsReady === 1 ? info : null;
  return (
    <View style={styles.card}>
      <Fact label="物料齐备操作人: " value={mark?.mtDevReadyUserName} />
      <Fact label="物料齐备操作时间: " value={mark?.mtDevReayTime} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, gap: space.xs, padding: space.m },
});
