import { StyleSheet, View } from 'react-native';

import { Fact } from '@/components/Text/Fact';
import { panel, space } from '@/components/theme';
import type { MaterialReadyInfo } from '@/services/developecenter/proofingOrder';
import { DATE_TIME_FORMAT } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';

/** Who said that all materials are there. Once that is taken back, nobody did. */
export function OperationInfo({ info }: { info: MaterialReadyInfo | null | undefined }) {
  const mark = info?.mtDevIsReady === 1 ? info : null;
  return (
    <View style={styles.card}>
      <Fact label="物料齐备操作人: " value={mark?.mtDevReadyUserName} />
      <Fact label="物料齐备操作时间: " value={phoneTime(mark?.mtDevReayTime, DATE_TIME_FORMAT)} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, gap: space.xs, padding: space.m },
});
