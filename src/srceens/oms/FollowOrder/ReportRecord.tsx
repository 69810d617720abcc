import { StyleSheet, Text, View } from 'react-native';

import { SmallPressable } from '@/components/Button/SmallPressable';
import { Icon } from '@/components/Icon/Icon';
import { Table } from '@/components/Table/Table';
import type { ColumnDefinition } from '@/components/Table/columns';
import { Fact } from '@/components/Text/Fact';
import { color, space, text } from '@/components/theme';
import type { ProgressReportRecord, ReportSkuRecord } from '@/services/oms/productionFollowUp';
import { asList } from '@/utils/asList';
import { DATE_TIME_FORMAT } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';

import { OrderCardFiles } from '../components/OrderCardFiles';

const skuColumns: ColumnDefinition<ReportSkuRecord>[] = [
  { title: 'SKU', dataIndex: 'sku', width: 90 },
  { title: '颜色', dataIndex: 'colorName', width: 60 },
  { title: '尺码', dataIndex: 'size', width: 50 },
  { title: '完成数量', dataIndex: 'quantity', width: 60 },
];

const colourColumns: ColumnDefinition<ReportSkuRecord>[] = [
  { title: '颜色', dataIndex: 'color', width: 100 },
  { title: '完成数量', dataIndex: 'quantity', width: 100 },
];

type Props = {
  record: ProgressReportRecord;
  /** Missing when it can't be changed any more. */
  onEdit?: () => void;
  onRemove: () => void;
};

/** One report on a node, with what its node asked for at that time. */
export function ReportRecord({ record, onEdit, onRemove }: Props) {
  const method = record.reportingMethod || 1;
  const columns = { 1: skuColumns, 5: skuColumns, 2: colourColumns, 6: colourColumns }[method];
  return (
    <>
      <View style={styles.head}>
        <Text style={styles.time}>{phoneTime(record.creationTime, DATE_TIME_FORMAT)}</Text>
        {onEdit && (
          <SmallPressable role="button" aria-label="编辑" hitSlop={space.m} onPress={onEdit}>
            <Icon name="bianji" size={16} color={color.secondary} />
          </SmallPressable>
        )}
        <SmallPressable role="button" aria-label="删除" hitSlop={space.m} onPress={onRemove}>
          <Icon name="a-tongyongaNlajitong" size={16} color={color.secondary} />
        </SmallPressable>
      </View>
      <Fact label="汇报人: " value={record.reporter} />
      {columns && (
        <>
          <Text style={text.note}>汇报数量</Text>
          <Table data={asList(record.skuRecords)} columns={columns} tableStyle={styles.table} />
        </>
      )}
      {(method === 3 || method === 7) && <Fact label="汇报数量: " value={record.totalQuantity} />}
      {method >= 4 && (
        <Fact label="汇报时间: " value={phoneTime(record.reportTime, DATE_TIME_FORMAT)} />
      )}
      <OrderCardFiles data={record.filePaths} />
      {Boolean(record.remark) && <Fact label="备注: " value={record.remark} />}
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: space.l },
  time: { ...text.note, flex: 1 },
  table: { maxHeight: 200 },
});
