import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { Pressable } from '@/components/Button/Pressable';
import { Card } from '@/components/Card/Card';
import { WebIcon } from '@/components/Icon/Icon';
import { SystemInfo, type SystemInfoItem } from '@/components/InfoCard/SystemInfo';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import type { ColumnDefinition } from '@/components/Table/columns';
import { Table } from '@/components/Table/Table';
import { color, space, text } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';
import {
  getSampleCirculateByBarCode,
  type SampleStockPlace,
  type ScannedSample,
} from '@/services/warehousecenter/sampleCirculate';
import { asList } from '@/utils/asList';
import { tellStale, whileInFront } from '@/utils/changes';
import { dataOf } from '@/utils/request';

import { byCode } from './byCode';
import { FlowRecord } from './FlowRecord';
import { LendReturnRecordModal, type LendReturnRecordModalHandle } from './LendReturnRecordModal';
import { backInStock } from './moved';
import { ScannedHead } from './ScannedHead';
import { IN_WAREHOUSE, RETURNED } from './states';
import { useHeldActions } from './useHeldActions';
import { useLend } from './useLend';

const infoList: SystemInfoItem<ScannedSample>[] = [
  { name: '年份:', key: 'yearName' },
  { name: '季节:', key: 'seasonName' },
  { name: '波段:', key: 'bandName' },
  { name: '品类:', key: 'productCategoryName' },
  { name: '供应商:', key: 'supplierName' },
  { name: '供应商货号:', key: 'supplierNo' },
];

const columns: ColumnDefinition<SampleStockPlace>[] = [
  { title: '仓库', dataIndex: 'warehouseName', width: 100 },
  { title: '货位', dataIndex: 'location', width: 100 },
  { title: '数量', dataIndex: 'availableQuantity', width: 100 },
];

type Props = {
  barCode: string;
  /** What the code stood for when it was scanned. */
  garment: ScannedSample;
  visible: boolean;
  onClose: () => void;
};

/** The garment or the SKU on a scanned label, and what can be done with it at once. */
export function ScanSheet({ barCode, garment, visible, onClose }: Props) {
  const [record, setRecord] = useState(garment);
  const questions = useRef(0);
  const refresh = async (known?: ScannedSample) => {
    if (known) setRecord(known);
    questions.current += 1;
    const question = questions.current;
    const now = dataOf(await getSampleCirculateByBarCode({ barCode }).catch(tellStale));
    // The answer to an earlier question doesn't know what was done since.
    if (now && question === questions.current) setRecord(now);
  };
  const showChange = useEffectEvent(() => void refresh());
  useEffect(() => (visible ? whileInFront(showChange) : undefined), [visible]);

  const records = useRef<LendReturnRecordModalHandle>(null);
  const { lend, sheet: lendSheet } = useLend(refresh);
  const held = useHeldActions<ScannedSample>({
    ...byCode,
    onDone: (known) => refresh(known.status === RETURNED ? backInStock(known) : known),
  });

  const places = asList(record.inventorys);
  const lendIt = Object.assign(
    () => (places.length > 0 ? lend(record) : Toast.warn('暂无库存，无法借出')),
    { isRunning: lend.isRunning },
  );
  const isPiece = Boolean(record.uniqueCode);
  return (
    <>
      <BottomSheetModal title="识别结果" visible={visible} onClose={onClose}>
        <ScrollView style={styles.ground} contentContainerStyle={styles.content}>
          <ScannedHead record={record} />
          <SystemInfo title="基本信息" isGrid infoList={infoList} infoData={record} />
          {isPiece ? (
            <FlowRecord data={record} />
          ) : (
            <Card title="库存信息" cardStyle={styles.stock}>
              <View style={styles.table}>
                <Table data={places} columns={columns} />
              </View>
            </Card>
          )}
        </ScrollView>
        <View style={styles.footer}>
          {!isPiece && (
            <Pressable
              role="button"
              onPress={() => records.current?.open(record)}
              style={styles.link}
            >
              <WebIcon name="lishijilu" size={16} color={color.primary} />
              <Text style={text.link}>借还记录</Text>
            </Pressable>
          )}
          {!isPiece || record.status === IN_WAREHOUSE ? (
            <ButtonWrapper onPress={lendIt}>借出</ButtonWrapper>
          ) : (
            <>
              <ButtonWrapper
                type="default"
                isRunning={held.takeOver.isRunning}
                onPress={() => held.takeOver(record)}
              >
                转借
              </ButtonWrapper>
              <ButtonWrapper isRunning={held.isReturning} onPress={() => held.bringBack(record)}>
                归还
              </ButtonWrapper>
            </>
          )}
        </View>
      </BottomSheetModal>
      {lendSheet}
      {held.sheet}
      <LendReturnRecordModal ref={records} onChange={() => refresh()} onLeave={onClose} />
    </>
  );
}

const styles = StyleSheet.create({
  ground: { flexShrink: 1, backgroundColor: color.background },
  content: { paddingBottom: space.m },
  stock: { marginTop: space.s, marginHorizontal: space.m, marginBottom: 0 },
  table: { paddingBottom: space.m },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.m,
    height: 56,
    paddingHorizontal: space.m,
  },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    height: 56,
    marginRight: 'auto',
  },
});
