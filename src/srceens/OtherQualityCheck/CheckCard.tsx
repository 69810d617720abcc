import { StyleSheet, Text, View } from 'react-native';

import { qcStates } from '@/business/QualityCheck/qcStates';
import { resultFigure } from '@/business/QualityCheck/resultFigure';
import type { Subject } from '@/business/QualityCheck/SubjectSheet';
import type { RowProps } from '@/components/BaseList/ListRow';
import { RowHeader } from '@/components/BaseList/RowHeader';
import { BaseImage } from '@/components/Image/BaseImage';
import { FigureCells, type FigureCell } from '@/components/InfoCard/FigureCells';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { Fact } from '@/components/Text/Fact';
import { color, radius, space, text } from '@/components/theme';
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
      <View style={styles.subject}>
        <BaseImage
          url={imgUrl}
          width={192}
          height={192}
          contentFit="cover"
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={text.strong}>
            {subject.name || '-'}
          </Text>
          <Text numberOfLines={1} style={text.note}>
            {subject.code || '-'}
          </Text>
          {subject.facts?.map(([label, value]) => (
            <Fact key={label} label={label} value={value} numberOfLines={1} />
          ))}
        </View>
      </View>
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
  subject: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  picture: { width: 96, height: 96, borderRadius: radius.m },
  texts: { flex: 1 },
});
