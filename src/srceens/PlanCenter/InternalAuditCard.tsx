import { StyleSheet, Text, View } from 'react-native';

import type { RowProps } from '@/components/BaseList/ListRow';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { Fact } from '@/components/Text/Fact';
import { color, panel, space, text } from '@/components/theme';
import type { InternalAudit } from '@/services/developecenter/internalAudit';
import { DATE_TIME_FORMAT } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';

import { DifferentPictureMode } from './DifferentPictureMode';
import { INTERNAL_AUDIT_STATUS } from './status';

export function InternalAuditCard({ listItem }: RowProps<InternalAudit>) {
  const { name, status, auditTime, auditorName } = listItem;
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {name || '-'}
        </Text>
        <StatusWrapper value={status} options={INTERNAL_AUDIT_STATUS} />
      </View>
      <View style={styles.line}>
        <DifferentPictureMode imgList={listItem.productImgUrls} />
        <View style={styles.facts}>
          <Fact numberOfLines={1} label="编码: " value={listItem.code} />
          <Fact numberOfLines={1} label="评审类型: " value={listItem.internalAuditTypeName} />
          <Fact numberOfLines={1} label="来源类型: " value={listItem.productSourceDesc} />
          <Fact numberOfLines={1} label="数量: " value={listItem.quantity || 0} />
        </View>
      </View>
      <Text style={styles.audit}>
        {[phoneTime(auditTime, DATE_TIME_FORMAT), auditorName].filter(Boolean).join(' ')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, gap: space.m, marginBottom: space.s, padding: space.m },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  name: { ...text.strong, flex: 1 },
  facts: { flex: 1 },
  audit: {
    ...text.note,
    paddingTop: space.s,
    borderTopWidth: 1,
    borderColor: color.background,
  },
});
