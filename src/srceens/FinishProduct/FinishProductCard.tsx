import { StyleSheet, View } from 'react-native';

import { qcStates } from '@/business/QualityCheck/qcStates';
import { SubjectView } from '@/business/QualityCheck/SubjectView';
import type { RowProps } from '@/components/BaseList/ListRow';
import { RowHeader } from '@/components/BaseList/RowHeader';
import { FigureCells } from '@/components/InfoCard/FigureCells';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { Fact } from '@/components/Text/Fact';
import { color, space } from '@/components/theme';
import type { ProductQcRow } from '@/services/productordercenter/productQc';
import { DATE_FORMAT, formatDate } from '@/utils/format';

import { toResultFigure } from './resultColors';

export function FinishProductCard(row: RowProps<ProductQcRow>) {
  const check = row.listItem;
  return (
    <View testID="check" style={styles.card}>
      <RowHeader row={row} title={check.code}>
        <StatusWrapper value={check.status} options={qcStates} />
      </RowHeader>
      <View>
        <Fact label="供应商: " value={check.supplierName} numberOfLines={1} />
        <Fact label="质检员: " value={check.qcManName} />
        <Fact label="质检模式: " value={check.productQcModeName} />
        <Fact label="质检类型: " value={check.qcStageName} />
        <Fact label="质检日期: " value={formatDate(check.qcDate, DATE_FORMAT)} />
      </View>
      <View style={styles.line} />
      <SubjectView
        url={check.imgUrl}
        name={check.productName}
        code={check.productCode}
        facts={[['来源单号：', check.originOrderCode]]}
        size={66}
      />
      <FigureCells
        data={[
          { title: '质检数量', value: check.qcQuantity },
          { title: '合格率', value: check.qualifiedRate ? `${check.qualifiedRate}%` : '-' },
          toResultFigure(check.qcResultName),
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: space.s,
    padding: space.m,
    borderBottomWidth: space.s,
    borderBottomColor: color.background,
  },
  line: { height: 1, backgroundColor: color.background },
});
