import { LinearGradient } from 'expo-linear-gradient';
import { useLocalSearchParams } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { BaseImage } from '@/components/Image/BaseImage';
import { SystemInfo, type SystemInfoItem } from '@/components/InfoCard/SystemInfo';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { StickTabsDetailPage } from '@/components/stickTabsDetailPage/StickTabsDetailPage';
import type { ColumnDefinition } from '@/components/Table/columns';
import { Table } from '@/components/Table/Table';
import { color, fontSize, radius, space } from '@/components/theme';

const sample = {
  name: '羊毛双面呢大衣',
  code: 'WC26-0312',
  brand: '素野',
  category: '大衣',
  year: '2026',
  season: '秋冬',
  designer: '林晓',
  costPrice: 486,
  creator: '陈敏',
  createdAt: '2026-03-02 10:30:00',
};

const skus = ['S', 'M', 'L', 'XL'].flatMap((size, index) => [
  { id: `T${size}`, color: '驼色', size, ordered: 120 - index * 20, stock: index * 12 },
  { id: `Z${size}`, color: '藏青', size, ordered: 80 - index * 10, stock: 0 },
]);

const skuColumns: ColumnDefinition<(typeof skus)[number]>[] = [
  { title: '颜色', dataIndex: 'color', width: 90, fixed: 'left' },
  { title: '尺码', dataIndex: 'size', width: 70 },
  { title: '单据数', dataIndex: 'ordered', width: 90 },
  { title: '库存', dataIndex: 'stock', width: 90 },
  { title: 'SKU', dataIndex: 'id', width: 120 },
];

const baseInfo: SystemInfoItem<typeof sample>[] = [
  { name: '品牌', key: 'brand' },
  { name: '品类', key: 'category' },
  { name: '年份', key: 'year' },
  { name: '季节', key: 'season' },
  { name: '设计师', key: 'designer' },
  { name: '成本价', key: 'costPrice' },
];

const systemInfo: SystemInfoItem<typeof sample>[] = [
  { name: '创建人', key: 'creator' },
  { name: '创建时间', key: 'createdAt' },
];

const reviews = [
  '版型利落，肩线再收 0.5 厘米。',
  '驼色与封样一致，藏青偏灰，请重新打色。',
  '口袋位置下移 1 厘米，与腰线对齐。',
  '里布换成铜氨丝，穿脱更顺。',
  '袖口的手工明线保留。',
];

const tabs = [
  { key: 'base', title: '基本信息', component: <Info title="基本信息" infoList={baseInfo} /> },
  { key: 'sku', title: 'SKU', component: <Skus /> },
  { key: 'review', title: '评审记录', component: <Reviews /> },
  { key: 'craft', title: '工艺指示', component: <Craft /> },
  { key: 'system', title: '系统信息', component: <Info title="系统信息" infoList={systemInfo} /> },
];

/** With "?mode=base" the bar is there from the start. */
export default function Detail() {
  const { mode } = useLocalSearchParams<{ mode?: 'base' }>();
  return (
    <StickTabsDetailPage
      mode={mode}
      navHeader={sample.code}
      header={mode === 'base' ? <Summary /> : <Picture />}
      tabs={tabs}
    />
  );
}

function Picture() {
  return (
    <>
      <View style={styles.picture}>
        <BaseImage url="/pictures/coat-12.svg" contentFit="cover" style={styles.fill} />
        <LinearGradient colors={['rgba(19, 21, 35, 0.5)', 'transparent']} style={styles.shade} />
      </View>
      <Summary />
    </>
  );
}

function Summary() {
  return (
    <View style={[styles.section, styles.summary]}>
      <View style={styles.names}>
        <Text style={styles.name}>{sample.name}</Text>
        <Text style={styles.code}>{sample.code}</Text>
      </View>
      <StatusWrapper
        options={[{ value: 1, label: '已评审', status: 'success', icon: 'dui' }]}
        value={1}
      />
    </View>
  );
}

function Info({ title, infoList }: { title: string; infoList: SystemInfoItem<typeof sample>[] }) {
  return <SystemInfo title={title} isGrid infoList={infoList} infoData={sample} />;
}

function Skus() {
  return (
    <Card title="SKU（2色4码）" cardStyle={styles.section}>
      <Table columns={skuColumns} data={skus} />
    </Card>
  );
}

function Reviews() {
  return (
    <Card title="评审记录" cardStyle={styles.section}>
      {reviews.map((review) => (
        <Text key={review} style={styles.review}>
          {review}
        </Text>
      ))}
    </Card>
  );
}

function Craft() {
  return (
    <Card title="工艺指示" cardStyle={styles.section}>
      <View style={styles.craft}>
        <BaseImage url="/pictures/coat-12.svg" style={styles.fill} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  picture: { height: 390, marginBottom: space.s },
  shade: {
    ...StyleSheet.absoluteFill,
    bottom: undefined,
    height: 96,
  },
  section: { marginTop: space.s, marginHorizontal: space.m, marginBottom: 0 },
  summary: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: space.m,
    borderRadius: radius.l,
    backgroundColor: color.white,
  },
  names: { flex: 1, gap: space.xs },
  name: { fontSize: fontSize.title, fontWeight: 'bold', color: color.text },
  code: { fontSize: fontSize.small, color: color.secondary },
  review: { paddingVertical: space.m, fontSize: fontSize.body, lineHeight: 20, color: color.text },
  craft: { height: 240, paddingBottom: space.m },
});
