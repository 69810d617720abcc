import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { PictureGrid } from '@/components/Image/PictureGrid';
import { Desc, type DescColumn } from '@/components/InfoCard/Desc';
import { FigureCells } from '@/components/InfoCard/FigureCells';
import { SystemInfo, type SystemInfoItem } from '@/components/InfoCard/SystemInfo';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { PaySuccess } from '@/components/SaveResult/PaySuccess';
import { SimpleTable, type SimpleColumn } from '@/components/SimpleTable/SimpleTable';
import { Fact } from '@/components/Text/Fact';
import { color, fontSize, space, text } from '@/components/theme';
import { LogInfo } from '@/components/Timeline/LogInfo';
import { Rings } from '@/components/Timeline/Rings';
import { Timeline } from '@/components/Timeline/Timeline';

const sample = {
  name: '羊毛双面呢大衣',
  season: '秋冬',
  quantity: 0,
  supplierCode: 'S0216',
  supplierName: '华锦制衣',
  remark: null as string | null,
};

const basicInfo: SystemInfoItem<typeof sample>[] = [
  { name: '样衣名称', key: 'name' },
  { name: '季节', key: 'season' },
  { name: '库存', key: 'quantity' },
  {
    name: '供应商',
    renderValue: ({ supplierCode, supplierName }) => `[${supplierCode}]${supplierName}`,
  },
  { name: '备注', key: 'remark' },
];

const material = {
  id: 'M1',
  type: '面料',
  part: '大身',
  range: 148,
  weight: 320,
  loss: 0,
  confirmedAt: '2026-03-02T02:30:00Z',
};

const materialColumns: DescColumn<typeof material>[] = [
  { title: '物料类型', dataIndex: 'type' },
  { title: '部位', dataIndex: 'part' },
  { title: '门幅', dataIndex: 'range', render: (range) => `${range}cm` },
  { title: '克重', dataIndex: 'weight', render: (weight) => `${weight}g/㎡` },
  { title: '损耗', dataIndex: 'loss' },
  { title: '确认时间', dataIndex: 'confirmedAt', type: 'date' },
];

const colors = [
  { id: '1', code: '101', name: '驼色', amount: 120 },
  { id: '2', code: '205', name: '藏青', amount: 0 },
];

const colorColumns: SimpleColumn<(typeof colors)[number]>[] = [
  { title: '颜色', dataIndex: 'name', render: (name, { code }) => `[${code}]${name}` },
  { title: '用量 (米)', dataIndex: 'amount' },
];

const amounts = [
  { title: '应付金额', value: '12.86万' },
  { title: '已付金额', value: '9999.50', color: color.success },
  { title: '预付金额', value: null },
  { title: '未付金额', value: '11.86万', color: color.remove },
];

const track = [
  { time: '2026-05-03 09:30:00', place: '已签收，签收人：前台' },
  { time: '2026-05-02 18:12:40', place: '快件到达上海徐汇网点' },
];

const photos = ['coat-12', 'sweater-5', 'dress-31'].map((name) => `/pictures/${name}.svg`);

export default function Records() {
  const [isDone, setDone] = useState(false);
  if (isDone) {
    return (
      <PaySuccess
        title="成品质检"
        btnList={[
          { name: '查看单据', path: '/records' as never },
          {
            name: '继续新建',
            path: '/' as never,
            onPress: () => {
              setDone(false);
              return true;
            },
          },
        ]}
      />
    );
  }
  return (
    <Layout
      leftExtra={<BackIcon />}
      centerExtra="样衣详情"
      rightExtra={
        <Text role="button" onPress={() => setDone(true)} style={styles.link}>
          保存
        </Text>
      }
    >
      <SystemInfo title="基本信息" detailText="详细" infoList={basicInfo} infoData={sample} />
      <SystemInfo title="两列" isGrid infoList={basicInfo} infoData={sample} />
      <View style={styles.cards}>
        <Card title="物料" cardStyle={styles.body}>
          <Desc columns={materialColumns} data={material} />
          <View style={styles.table}>
            <SimpleTable columns={colorColumns} dataSource={colors} />
          </View>
        </Card>
        <Card title="打样进度">
          <Timeline
            point={{ label: 1, color: color.success }}
            bottomLine={{ color: color.success }}
          >
            <Text style={styles.step}>制版完成</Text>
          </Timeline>
          <Timeline point={{ icon: 'deng', state: 'current' }} bottomLine={{ state: 'next' }}>
            <Text style={styles.step}>车版中</Text>
          </Timeline>
          <Timeline point={{ type: 'outline', color: color.white }} bottomLine={{ state: 'next' }}>
            <Text style={styles.step}>待审版</Text>
          </Timeline>
          <Timeline point={{ state: 'next' }}>
            <Text style={styles.step}>入库</Text>
          </Timeline>
        </Card>
      </View>
      <View style={styles.cards}>
        <Card title="对账金额">
          <FigureCells data={amounts} style={styles.figures} />
          <Fact label="结算方式: " value="月结 30 天" />
          <Fact label="单据日期: " style={styles.lastFact} />
        </Card>
        <Card title="物流轨迹">
          <Rings data={track}>
            {({ time, place }) => (
              <>
                <Text style={text.note}>{time}</Text>
                <Fact label="物流信息: " value={place} />
                <PictureGrid data={photos} />
              </>
            )}
          </Rings>
        </Card>
      </View>
      <LogInfo id="sample-1" />
    </Layout>
  );
}

const styles = StyleSheet.create({
  link: { fontSize: fontSize.body, color: color.primary },
  cards: { paddingTop: space.s, paddingHorizontal: space.m },
  body: { marginTop: 0 },
  table: { paddingVertical: space.m },
  figures: { marginBottom: space.s },
  lastFact: { paddingBottom: space.m },
  step: { fontSize: fontSize.body, lineHeight: 16, color: color.text, paddingBottom: space.xl },
});
