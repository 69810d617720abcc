import { Image, ScrollView, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';

import { Avatar } from '@/components/Avatar/Avatar';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { color, space, text } from '@/components/theme';
import { Timeline } from '@/components/Timeline/Timeline';
import type { NodeReportLogDto } from '@/services/developecenter/proofingOrder';
import { formatDate, isDate } from '@/utils/format';

type Operation = { label: string; color: string; picture: ImageSourcePropType };

const CHANGED = 3;

const REPORT_OPERATION_TYPE: { [type: number]: Operation | undefined } = {
  0: {
    label: '开始任务',
    color: color.info,
    picture: require('../../../../assets/proofing/start.png'),
  },
  1: {
    label: '暂停任务',
    color: color.warning,
    picture: require('../../../../assets/proofing/pause.png'),
  },
  2: {
    label: '完成任务',
    color: color.success,
    picture: require('../../../../assets/proofing/success.png'),
  },
  [CHANGED]: {
    label: '修改任务',
    color: color.text,
    picture: require('../../../../assets/proofing/edit.png'),
  },
};

type Props = { log: NodeReportLogDto[] | null; onClose: () => void };

/** Who has done what with a task, and when. */
export function ReportRecordModal({ log, onClose }: Props) {
  return (
    <BottomSheetModal title="汇报记录" visible={log !== null} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.content}>
        {log?.map((entry, index) => (
          <Timeline
            key={index}
            renderLeftIcon={<Avatar url={entry.operatorAvatar} size={40} />}
            bottomLine={{ state: 'next', entry: index === log.length - 1 }}
          >
            <Entry entry={entry} />
          </Timeline>
        ))}
      </ScrollView>
    </BottomSheetModal>
  );
}

function Entry({ entry }: { entry: NodeReportLogDto }) {
  const { operationType, operationTime, operatorName, startTime, endTime } = entry;
  const operation = REPORT_OPERATION_TYPE[operationType];
  const isChange = operationType === CHANGED;
  return (
    <View style={styles.entry}>
      <Text style={text.note}>
        {formatDate(operationTime)} <Text style={styles.person}>@{operatorName}</Text>
      </Text>
      <View style={styles.operation}>
        {operation && <Image source={operation.picture} style={styles.picture} />}
        <Text style={[text.strong, { color: operation?.color }]}>{operation?.label ?? '-'}</Text>
      </View>
      {isChange && operatorName && <Text style={text.note}>修改汇报人为：{operatorName}</Text>}
      {isChange && isDate(startTime) && (
        <Text style={text.note}>修改任务开始时间为：{formatDate(startTime)}</Text>
      )}
      {isChange && isDate(endTime) && (
        <Text style={text.note}>修改任务完成时间为：{formatDate(endTime)}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { minHeight: 500, padding: space.m, paddingLeft: space.xl + space.s },
  entry: { marginLeft: space.l, marginBottom: space.l, gap: space.xs },
  person: { color: color.primary },
  operation: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  picture: { width: 12, height: 12 },
});
