import { StyleSheet, View } from 'react-native';

import { Fact } from '@/components/Text/Fact';
import { color, space } from '@/components/theme';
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
        <Fact label="供应商: " value={line.supplierName} empty="" style={styles.text} />
        <Fact label="备注: " value={line.remark} empty="" style={styles.text} />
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
  text: { flex: 1 },
});
