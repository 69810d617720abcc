import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { FallImg } from '@/components/Image/FallImg';
import { StatusWrapper, type StatusOption } from '@/components/Status/StatusWrapper';
import { BandedCard } from '@/business/TechPack/BandedCard';
import { withCode } from '@/utils/text';
import { color, fontSize, radius, space, text } from '@/components/theme';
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
          <Fact label="物料类型" value={line.mtTypeName} />
          <Fact label="物料类目" value={line.mtCtgName} />
          <Fact label="门幅" value={line.width} />
          <Fact label="克重" value={line.weight} />
          <Pressable
            role="button"
            aria-label="颜色和规格"
            hitSlop={space.m}
            onPress={showDetail}
            style={styles.more}
          >
            <Icon name="a-tongyonga2gengduo" size={16} color={color.secondary} />
          </Pressable>
        </View>
      }
    >
      <View style={styles.body}>
        <View style={styles.picture}>
          <FallImg url={line.imgUrl} />
        </View>
        <View style={styles.facts}>
          <View style={styles.row}>
            <Fact label="供应商" value={line.supplierName} />
            <Fact label="货号" value={line.spArticleNumber} isWide />
          </View>
          <View style={styles.row}>
            <Fact label="开发人" value={line.developerName} />
            <Fact label="开发时间" value={formatDate(line.developerTime)} isWide />
          </View>
        </View>
      </View>
    </BandedCard>
  );
}

type FactProps = { label: string; value?: string | number | null; isWide?: boolean };

function Fact({ label, value, isWide = false }: FactProps) {
  return (
    <View style={[styles.fact, isWide && styles.wide]}>
      <Text style={text.note}>{label}</Text>
      <Text numberOfLines={1} style={text.small}>
        {formatText(value)}
      </Text>
    </View>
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
  fact: { flex: 1 },
  // A date with its time, also on narrow phones.
  wide: { flex: 1.4 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  more: { alignItems: 'flex-end', width: 20 },
});
