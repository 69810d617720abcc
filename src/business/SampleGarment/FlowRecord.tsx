import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/Avatar/Avatar';
import { Card } from '@/components/Card/Card';
import { Fact } from '@/components/Text/Fact';
import { Timeline } from '@/components/Timeline/Timeline';
import { color, space, text } from '@/components/theme';
import type { SampleCirculateLog } from '@/services/warehousecenter/sampleCirculate';
import { asList } from '@/utils/asList';
import { formatDate, formatText } from '@/utils/format';

const colors: Record<number, string | undefined> = {
  4: color.warning,
  5: color.info,
  6: color.success,
};

type Props = { data: { logs?: SampleCirculateLog[] | null } | null };

/** Where a garment has been, and with whom. */
export function FlowRecord({ data }: Props) {
  const logs = asList(data?.logs);
  return (
    <Card title="流转记录" isEmpty={logs.length === 0} cardStyle={styles.card}>
      <ScrollView nestedScrollEnabled style={styles.box} contentContainerStyle={styles.content}>
        {logs.map((log, index) => (
          <Timeline
            key={index}
            renderLeftIcon={<Avatar size={40} />}
            bottomLine={{ state: 'next', entry: index === logs.length - 1 }}
          >
            <Entry log={log} />
          </Timeline>
        ))}
      </ScrollView>
    </Card>
  );
}

function Entry({ log }: { log: SampleCirculateLog }) {
  const { creationTime, operatorName, orderType, orderTypeDesc, location, remark } = log;
  return (
    <View style={styles.entry}>
      <Text style={text.note}>
        {formatDate(creationTime)} <Text style={styles.operator}>@{formatText(operatorName)}</Text>
      </Text>
      <Text style={[text.strong, { color: colors[orderType] ?? color.text }]}>{orderTypeDesc}</Text>
      <Fact label="所在位置:" value={location} />
      <Fact label="备注:" value={remark} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: space.s, marginHorizontal: space.m, marginBottom: 0 },
  box: { maxHeight: 300 },
  // The pictures are wider than the rail in which they stand.
  content: { paddingLeft: 15 },
  entry: { marginLeft: 19, marginBottom: space.l },
  operator: { color: color.primary },
});
