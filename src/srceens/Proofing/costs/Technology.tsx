import { StyleSheet, Text, View } from 'react-native';

import { color, space, text } from '@/components/theme';
import type {
  PriceCheckSheet,
  SpecialProcessFeeLine,
} from '@/services/developecenter/proofingOrder';

import { FeeDetail } from './FeeDetail';
import { FeePicture, FeeRow } from './FeeRow';
import { FeeSection } from './FeeSection';

export function Technology({ data }: { data: PriceCheckSheet }) {
  return (
    <FeeSection
      title="特殊工艺费用"
      total={data.specialProcessFee}
      lines={data.specialProcessFees}
      Row={TechnologyRow}
      Detail={TechnologyView}
    />
  );
}

function TechnologyRow({ line }: { line: SpecialProcessFeeLine }) {
  return (
    <FeeRow
      picture={<FeePicture image={line.image} />}
      name={line.technologyName}
      figures={[
        { label: '含税单价', value: line.taxPrice },
        { label: '总金额', value: line.totalAmount || 0 },
      ]}
    />
  );
}

function TechnologyView({ line }: { line: SpecialProcessFeeLine }) {
  return (
    <FeeDetail
      name={line.technologyName}
      amount={line.totalAmount}
      figures={[
        { label: '单价', value: line.price },
        { label: '含税单价', value: line.taxPrice },
        { label: '数量', value: line.qty },
        { label: '倍率', value: line.mulRate },
        { label: '附加费用', value: line.additionFee },
        { label: '金额', value: line.totalAmount },
      ]}
    >
      <View style={styles.foot}>
        <Text style={styles.text}>
          <Text style={styles.label}>供应商: </Text>
          {line.supplierName}
        </Text>
        <Text style={styles.text}>
          <Text style={styles.label}>备注: </Text>
          {line.remark}
        </Text>
      </View>
    </FeeDetail>
  );
}

const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    gap: space.m,
    paddingVertical: space.m,
    borderTopWidth: 1,
    borderTopColor: color.background,
  },
  text: { ...text.small, flex: 1 },
  label: { color: color.secondary },
});
