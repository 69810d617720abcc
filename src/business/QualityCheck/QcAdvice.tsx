import { ScrollView, StyleSheet, View } from 'react-native';

import { Paragraphs } from '@/business/TechPack/Paragraphs';
import { hasText, readRichText } from '@/business/TechPack/richText';
import { Attachment } from '@/components/Attachment/Attachment';
import { Card } from '@/components/Card/Card';
import { SystemInfo, type SystemInfoItem } from '@/components/InfoCard/SystemInfo';
import { space } from '@/components/theme';
import type { QcOrder } from '@/services/productordercenter/productQc';
import { addressOf } from '@/utils/addressOf';
import { asList } from '@/utils/asList';
import { formatDate } from '@/utils/format';

const infoList: SystemInfoItem<QcOrder>[] = [
  { name: '创建人', key: 'creatorName' },
  { name: '创建时间', renderValue: ({ creationTime }) => formatDate(creationTime) },
  { name: '修改人', key: 'lastModifierName' },
  { name: '修改时间', renderValue: ({ lastModificationTime }) => formatDate(lastModificationTime) },
];

/** The section "整改意见" of a check: its files, what is to be mended, and who wrote it. */
export function QcAdvice({ order }: { order: QcOrder }) {
  const advice = readRichText(order.suggest);
  return (
    <View>
      <Attachment
        fileList={asList(order.attachmentFileList).map((file) => ({
          ...file,
          uri: addressOf(file),
        }))}
        cardStyle={styles.files}
      />
      <Card title="整改意见" isEmpty={!hasText(advice)}>
        <ScrollView nestedScrollEnabled style={styles.advice}>
          <Paragraphs desc={advice} />
        </ScrollView>
      </Card>
      <SystemInfo
        title="系统信息"
        infoList={infoList}
        infoData={order}
        layoutCustomStyle={styles.system}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  files: { marginBottom: space.s },
  advice: { maxHeight: 90, marginBottom: space.m },
  system: { marginTop: 0, marginHorizontal: 0 },
});
