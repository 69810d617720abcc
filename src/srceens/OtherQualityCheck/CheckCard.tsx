import { StyleSheet, View } from 'react-native';

import { qcStates } from '@/business/QualityCheck/qcStates';
import { resultFigure } from '@/business/QualityCheck/resultFigure';
import { SubjectView, type Subject } from '@/business/QualityCheck/SubjectView';
import type { RowProps } from '@/components/BaseList/ListRow';
import { RowHeader } from '@/components/BaseList/RowHeader';
import { FigureCells, type FigureCell } from '@/components/InfoCard/FigureCells';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { color, space } from '@/components/theme';
import type { QcOrderRow } from '@/services/productordercenter/productQc';

const resultColors = new Map<string, string>([
  ['已通过', color.success],
  ['未通过', color.primary],
  ['待定', color.warning],
  ['不合格', color.remove],
]);

/** A figure that is pale while there is nothing to count. */
export const countFigure = (
  title: string,
  count: number | null | undefined,
  unit = '',
): FigureCell => ({
  title,
  value: `${count || 0}${unit}`,
  color: count ? color.text : color.secondary,
});

type Props<Row> = {
  row: RowProps<Row>;
  /** What is checked. */
  subject: Subject;
  figures: FigureCell[];
};

/** A check in the list of its kind. */
export function CheckCard<Row extends QcOrderRow>({ row, subject, figures }: Props<Row>) {
  const { code, status, imgUrl, qcManName, qcResultName } = row.listItem;
  return (
    <View testID="check" style={styles.card}>
      <RowHeader row={row} title={code}>
        <StatusWrapper value={status} options={qcStates} />
      </RowHeader>
      <SubjectView {...subject} url={imgUrl || require('../../../assets/base.png')} size={96} />
      <FigureCells
        data={[
          { title: '质检员', value: qcManName || '-' },
          ...figures,
          resultFigure(qcResultName, resultColors),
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
});
