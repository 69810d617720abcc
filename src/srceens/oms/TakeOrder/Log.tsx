import { StyleSheet, Text, View } from 'react-native';

import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { Fact } from '@/components/Text/Fact';
import { color, panel, radius, space, text } from '@/components/theme';
import { Rings } from '@/components/Timeline/Rings';
import {
  getReceiveOrderCenterIdOperationLog,
  type ReceiveOrderOperationLog,
} from '@/services/oms/receiveOrderCenter';
import { asList } from '@/utils/asList';
import { DATE_TIME_FORMAT } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';
import { useLoad } from '@/utils/useLoad';

const doneByBrand = 1;
const tints = new Map([
  [2, color.success as string],
  [3, color.remove],
]);

/** What has happened to an order since the customer sent it. */
export function Log({ id }: { id: string }) {
  const log = useLoad(getReceiveOrderCenterIdOperationLog, id ? { id } : null, {
    refreshOnReturn: true,
  });
  return (
    <Layout leftExtra={<BackIcon />} centerExtra="日志">
      <View style={styles.card}>
        <Loaded load={log}>
          {(reply) => {
            const entries = asList(reply);
            if (entries.length === 0) return <Empty />;
            return <Rings data={entries}>{(entry) => <Entry {...entry} />}</Rings>;
          }}
        </Loaded>
      </View>
    </Layout>
  );
}

function Entry(entry: ReceiveOrderOperationLog) {
  const { operationTime, operationContent, refusedReason } = entry;
  return (
    <>
      {Boolean(operationTime) && (
        <Text style={text.muted}>{phoneTime(operationTime, DATE_TIME_FORMAT)}</Text>
      )}
      <View style={styles.line}>
        <Fact label="操作人: " value={entry.operatorName} style={styles.operator} />
        {operationContent === doneByBrand && <Text style={styles.brand}>品牌方</Text>}
      </View>
      <Fact
        label="操作内容: "
        value={entry.operationContentDesc}
        valueStyle={{ color: tints.get(operationContent) ?? color.text }}
      />
      {Boolean(refusedReason) && (
        <Fact label="拒单原因: " value={refusedReason} valueStyle={{ color: color.remove }} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, minHeight: 160, margin: space.m, padding: space.m },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  operator: { flexShrink: 1 },
  brand: {
    ...text.note,
    flexShrink: 0,
    paddingHorizontal: space.xs,
    borderRadius: radius.s,
    backgroundColor: color.border,
  },
});
