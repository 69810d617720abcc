import { StyleSheet, Text, View } from 'react-native';

import { color, space, text } from '@/components/theme';
import type { PriceCheckSheet } from '@/services/developecenter/proofingOrder';

import { Figures } from './Figures';

export function Summary({ data }: { data: PriceCheckSheet }) {
  return (
    <View style={styles.grid}>
      <Figures
        figures={[
          { label: '总费用', value: <Text style={styles.total}>{data.totalFee ?? ' '}</Text> },
          { label: '倍率', value: data.mulRate },
          { label: '纯费用', value: data.pureFee },
          { label: '物料费用', value: data.materialFee },
          { label: '特殊工艺费用', value: data.specialProcessFee },
          { label: '其他(含加工费)', value: data.otherFee },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { paddingBottom: space.m },
  total: { ...text.small, color: color.remove },
});
