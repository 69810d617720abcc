import { uniq } from 'es-toolkit';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { useProofingOrder } from '@/business/ProofingOrder/useProofingOrder';
import { Card } from '@/components/Card/Card';
import { Desc } from '@/components/InfoCard/Desc';
import { Loaded } from '@/components/Empty/Loaded';
import { codedSupplier } from '@/business/TechPack/codedSupplier';
import { color, space, text } from '@/components/theme';
import type { ProofedSample, ProofingSku } from '@/services/developecenter/proofingOrder';
import { addressOf } from '@/utils/addressOf';
import { asList } from '@/utils/asList';
import { DATE_FORMAT, formatDate } from '@/utils/format';

import { SampleHead } from './SampleHead';

/** The sample that the order develops, and in what colours and sizes. */
export function SampleInformation({ proofingOrderId }: { proofingOrderId: string }) {
  return (
    <Loaded load={useProofingOrder(proofingOrderId)}>
      {(record) => (
        <ScrollView contentContainerStyle={styles.page}>
          <SampleHead
            name={record?.basicData?.sampleName}
            code={record?.basicData?.sampleCode}
            picture={addressOf(record?.basicData?.image)}
          />
          <Card title="基本信息">
            <View style={styles.facts}>
              <Desc span={2} options={toFacts(record?.basicData ?? {})} />
              <Desc
                span={1}
                options={[{ label: '备注：', value: record?.basicData?.remark ?? '-' }]}
              />
            </View>
          </Card>
          <Skus skus={asList(record?.qtys)} />
        </ScrollView>
      )}
    </Loaded>
  );
}

const toFacts = (sample: Partial<ProofedSample>) => [
  { label: '来源：', value: sample.source ?? '-' },
  { label: '品牌：', value: sample.brand ?? '-' },
  { label: '品类：', value: sample.category ?? '-' },
  { label: '年份：', value: sample.year ?? '-' },
  { label: '季节：', value: sample.season ?? '-' },
  { label: '波段：', value: sample.band ?? '-' },
  {
    label: '设计师：',
    value: sample.designer ? [sample.designGroup, sample.designer].filter(Boolean).join('/') : '-',
  },
  { label: '跟单员：', value: sample.followMan ?? '-' },
  { label: '性别：', value: sample.sex ?? '-' },
  { label: '单位：', value: sample.unit ?? '-' },
  { label: '上市日期：', value: formatDate(sample.marketTime, DATE_FORMAT) },
  { label: '供应商：', value: codedSupplier(sample.supplierCode, sample.supplierName) },
  { label: '供应商货号：', value: sample.supplierArtNo ?? '-' },
];

function Skus({ skus }: { skus: ProofingSku[] }) {
  const namesOf = (field: 'colorName' | 'sizeName' | 'shapeName') =>
    uniq(skus.map((sku) => sku[field]).filter(Boolean));
  const colors = namesOf('colorName');
  const sizes = namesOf('sizeName');
  return (
    <Card
      title={
        <Text style={text.strong}>
          SKU
          <Text style={styles.counts}>
            ({colors.length}色{sizes.length}码)
          </Text>
        </Text>
      }
    >
      <View style={styles.facts}>
        <Names label="颜色：" names={colors} />
        <Names label="尺码：" names={sizes} />
        <Names label="号型：" names={namesOf('shapeName')} />
      </View>
    </Card>
  );
}

function Names({ label, names }: { label: string; names: unknown[] }) {
  return (
    <Text style={text.small}>
      <Text style={styles.label}>{label}</Text>
      {names.join('、')}
    </Text>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: space.m, paddingBottom: space.m },
  facts: { gap: space.s, paddingBottom: space.m },
  counts: { fontWeight: 'normal' },
  label: { color: color.secondary },
});
