import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { PictureGrid } from '@/components/Image/PictureGrid';
import { StatusWrapper, type StatusOption } from '@/components/Status/StatusWrapper';
import { Fact } from '@/components/Text/Fact';
import { Rings } from '@/components/Timeline/Rings';
import { color, radius, space, text } from '@/components/theme';
import {
  postOrderFollowUpGetReportRecords,
  type FollowUpReportRecord,
  type FollowUpReportSub,
} from '@/services/productordercenter/orderFollowUp';
import { addressOf } from '@/utils/addressOf';
import { asList } from '@/utils/asList';
import { formatDate } from '@/utils/format';
import { useLoad } from '@/utils/useLoad';

import { reportMethods } from './reportForm';

const recordStates: StatusOption[] = [
  { value: true, label: '已完成', status: 'success', icon: 'dui' },
  { value: false, label: '进行中', status: 'info', icon: 'deng' },
];

type Props = { followUpId: string; productionPlanId: string };

/** All that was reported on a node. */
export function ReportRecords(node: Props) {
  const records = useLoad(postOrderFollowUpGetReportRecords, node, { refreshOnReturn: true });
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
      <Loaded load={records}>
        {(found) =>
          found?.length ? (
            <Rings data={asList(found)} marked="last">
              {(record) => <Report record={record} />}
            </Rings>
          ) : (
            <View style={styles.empty}>
              <Empty content="暂无内容" />
            </View>
          )
        }
      </Loaded>
    </ScrollView>
  );
}

function Report({ record }: { record: FollowUpReportRecord }) {
  const { reportTime, reportMan, isFinish, remark, reportMethod } = record;
  const pictures = asList(record.attachments).flatMap((file) => addressOf(file) ?? []);
  const isByColour = reportMethods[reportMethod]?.asks === 'colours';
  return (
    <>
      <View style={styles.head}>
        <Text style={text.note}>{formatDate(reportTime)}</Text>
        <Text style={text.small}>{reportMan}</Text>
        <StatusWrapper value={isFinish === true} options={recordStates} />
      </View>
      <Fact label="备注：" value={remark} />
      {pictures.length === 0 ? (
        <Fact label="附件：" />
      ) : (
        <>
          <Text style={text.note}>附件：</Text>
          <PictureGrid data={pictures} size={64} maskClosable={false} />
        </>
      )}
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <View style={styles.tiles}>
          {asList(record.reportRecordSubs).map((sub) => (
            <Tile key={sub.id} sub={sub} isByColour={isByColour} />
          ))}
        </View>
      </ScrollView>
    </>
  );
}

function Tile({ sub, isByColour }: { sub: FollowUpReportSub; isByColour: boolean }) {
  const { number, productColorName: colour, productSizeName: size, productShapeName: shape } = sub;
  const lines = isByColour
    ? [`${colour ?? ''}(${size ?? ''})`]
    : [colour, `${size ?? ''}${shape ? `(${shape})` : ''}`];
  return (
    <View style={styles.tile}>
      <Text style={text.strong}>{number || '-'}</Text>
      {lines.map((line, index) => (
        <Text key={index} numberOfLines={1} style={text.note}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: space.l, paddingTop: space.s, paddingBottom: space.l },
  empty: { height: 300 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.s },
  tiles: { flexDirection: 'row', gap: space.s, paddingBottom: space.s },
  tile: {
    alignItems: 'center',
    minWidth: 72,
    maxWidth: 128,
    paddingVertical: space.xs,
    paddingHorizontal: space.s,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
});
