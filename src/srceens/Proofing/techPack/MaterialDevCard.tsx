import { StyleSheet, Text, View } from 'react-native';

import { SmallPressable } from '@/components/Button/SmallPressable';
import { Icon } from '@/components/Icon/Icon';
import { FallImg } from '@/components/Image/FallImg';
import { StatusWrapper, type StatusOption } from '@/components/Status/StatusWrapper';
import { BandedCard } from '@/business/TechPack/BandedCard';
import { withCode } from '@/utils/text';
import { StackedFact } from '@/components/Text/StackedFact';
import { color, fontSize, radius, space } from '@/components/theme';
import type { MaterialDevLine } from '@/services/developecenter/proofingOrder';
import { formatDate, formatText } from '@/utils/format';

type Props = { line: MaterialDevLine; showDetail: () => void };

const auditStates: StatusOption<boolean>[] = [
  { value: true, label: '已审核', icon: 'dui', status: 'success' },
  { value: false, label: '未审核', icon: 'tixing', status: 'disabled' },
];

export function MaterialDevCard({ line, showDetail }: Props) {
  return (
    <BandedCard
      title={withCode(line.mtCode, line.mtName)}
      tag={line.isMain && <Text style={styles.main}>主</Text>}
      beside={<StatusWrapper options={auditStates} value={line.auditState === 1} />}
      foot={
        <View style={styles.foot}>
          <Cell label="物料类型" value={line.mtTypeName} />
          <Cell label="物料类目" value={line.mtCtgName} />
          <Cell label="门幅" value={line.width} />
          <Cell label="克重" value={line.weight} />
          <SmallPressable
            role="button"
            aria-label="颜色和规格"
            hitSlop={space.m}
            onPress={showDetail}
            style={styles.more}
          >
            <Icon name="a-tongyonga2gengduo" size={16} color={color.secondary} />
          </SmallPressable>
        </View>
      }
    >
      <View style={styles.body}>
        <View style={styles.picture}>
          <FallImg url={line.imgUrl} />
        </View>
        <View style={styles.facts}>
          <View style={styles.row}>
            <Cell label="供应商" value={line.supplierName} />
            <Cell label="货号" value={line.spArticleNumber} isWide />
          </View>
          <View style={styles.row}>
            <Cell label="开发人" value={line.developerName} />
            <Cell label="开发时间" value={formatDate(line.developerTime)} isWide />
          </View>
        </View>
      </View>
    </BandedCard>
  );
}

type CellProps = { label: string; value?: string | number | null; isWide?: boolean };

function Cell({ label, value, isWide = false }: CellProps) {
  return (
    <StackedFact
      label={label}
      value={formatText(value)}
      numberOfLines={1}
      style={isWide ? styles.wide : styles.cell}
    />
  );
}

const styles = StyleSheet.create({
  main: {
    flexShrink: 0,
    width: 20,
    height: 20,
    borderRadius: radius.s,
    backgroundColor: color.warning,
    fontSize: fontSize.small,
    lineHeight: 20,
    textAlign: 'center',
    color: color.white,
    overflow: 'hidden',
  },
  body: { flexDirection: 'row', gap: space.xl },
  picture: { width: 80, height: 80, borderRadius: radius.m, overflow: 'hidden' },
  facts: { flex: 1, gap: space.s },
  row: { flexDirection: 'row', gap: space.s },
  cell: { flex: 1 },
  // A date with its time, also on narrow phones.
  wide: { flex: 1.4 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  more: { alignItems: 'flex-end', width: 20 },
});
