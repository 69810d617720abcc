import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { color, radius, space, text } from '@/components/theme';
import type { NoticeItem } from '@/services/marketplacecenter/notificationManage';
import { DATE_TIME_FORMAT } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';

type Props = {
  notice: Pick<NoticeItem, 'publishDateTime' | 'readTotal'>;
  typeName?: string | null;
};

/** The line that says of what kind a notice is, how old, and how often it was read. */
export function NoticeFacts({ notice: { publishDateTime, readTotal }, typeName }: Props) {
  const reads = readTotal ?? 0;
  return (
    <View style={styles.row}>
      {!!typeName && (
        <View style={styles.chip}>
          <Text style={styles.text}>{typeName}</Text>
        </View>
      )}
      <Text style={[styles.text, styles.time]}>{phoneTime(publishDateTime, DATE_TIME_FORMAT)}</Text>
      <View role="img" aria-label={`${reads}次阅读`} style={styles.reads}>
        <Icon name="a-tongyongaSxianshi" size={16} color={color.secondary} />
        <Text style={styles.text}>{reads}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s, minHeight: 24 },
  chip: {
    paddingHorizontal: space.s,
    borderWidth: 1,
    borderColor: color.faint,
    borderRadius: radius.m,
  },
  text: { ...text.note },
  time: { flex: 1 },
  reads: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
