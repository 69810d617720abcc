import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { Fact } from '@/components/Text/Fact';
import { space } from '@/components/theme';
import type { InternalAuditProductDetail } from '@/services/developecenter/internalAudit';
import { withCode } from '@/utils/text';

/** In which colours and sizes a sample is made. */
export function InternalAuditSkuInfo({ sample }: { sample: InternalAuditProductDetail | null }) {
  const colours = Object.entries(sample?.skuColorInfos ?? {});
  const sizes = Object.values(sample?.skuSizeInfos ?? {});
  return (
    <Card
      title={`SKU(${colours.length}色${colours.length > 0 ? sizes.length : 0}码)`}
      isEmpty={colours.length + sizes.length === 0}
      cardStyle={styles.card}
    >
      <View style={styles.lines}>
        <Fact
          label="颜色  "
          value={colours.map(([key, name]) => `${withCode(key, name)}  、`).join('')}
        />
        <Fact label="尺码  " value={sizes.join('、')} empty="" />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: space.s, marginHorizontal: space.m, marginBottom: 0 },
  lines: { gap: space.s, paddingBottom: space.m },
});
