import { StyleSheet, View } from 'react-native';

import { color, radius, space } from '@/components/theme';
import type { MaterialFeeLine, PriceCheckSheet } from '@/services/developecenter/proofingOrder';
import { toPercent } from '@/utils/amount';
import { withCode } from '@/utils/text';

import { FeeDetail } from './FeeDetail';
import { FeePicture, FeeRow } from './FeeRow';
import { FeeSection } from './FeeSection';
import { Figures } from './Figures';

export function Material({ data }: { data: PriceCheckSheet }) {
  return (
    <FeeSection
      title="物料费用"
      total={data.materialFee}
      lines={data.materialFees}
      Row={MaterialRow}
      Detail={MaterialView}
    />
  );
}

function MaterialRow({ line }: { line: MaterialFeeLine }) {
  return (
    <FeeRow
      picture={<FeePicture image={line.image} />}
      name={line.mtName}
      figures={[
        { label: '总用量', value: line.dosage || 0 },
        { label: '总金额', value: line.totalAmount || 0 },
      ]}
    />
  );
}

function MaterialView({ line }: { line: MaterialFeeLine }) {
  return (
    <FeeDetail
      name={withCode(line.mtCode, line.mtName)}
      amount={line.totalAmount}
      figures={[
        { label: '采购类型', value: line.purchaseTypeId },
        { label: '物料类型', value: line.mtTypeName },
        { label: '部位', value: line.usePosition },
        { label: '单位', value: line.unitName },
        { label: '门幅', value: `${line.width || ''}${line.widthUnitName ?? ''}` },
        { label: '克重', value: `${line.weight || ''}${line.weightUnitName ?? ''}` },
      ]}
    >
      <View style={styles.panel}>
        <Figures
          span={4}
          figures={[
            {
              label: '规格',
              value: line.specSizeShapeGroups
                ?.map(
                  ({ mtSpecCode, mtSpecName }) => mtSpecCode && withCode(mtSpecCode, mtSpecName),
                )
                .join(','),
            },
            { label: '含税单价', value: line.taxPrice },
            { label: '损耗', value: toPercent(line.loss) },
            { label: '用量', value: line.dosage },
            { label: '纸筒', value: line.paperTube },
            { label: '空差', value: line.spatialDifference },
            { label: '卷重', value: line.rollWeight },
            { label: '经缩%', value: toPercent(line.lngShrink) },
            { label: '纬缩%', value: toPercent(line.latShrink) },
          ]}
        />
      </View>
    </FeeDetail>
  );
}

const styles = StyleSheet.create({
  panel: {
    marginBottom: space.m,
    padding: space.m,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
});
