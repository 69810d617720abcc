import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { Empty } from '@/components/Empty/Empty';
import { ConfirmModal } from '@/components/Sheet/ConfirmModal';
import { Fact } from '@/components/Text/Fact';
import { color, panel, space, text } from '@/components/theme';
import { Rings } from '@/components/Timeline/Rings';
import { Toast } from '@/components/Toast/Toast';
import {
  deleteProductionFollowUpIdReportException,
  postProductionFollowUpIdSolveException,
  type ExceptionRecord,
  type ProductionFollowUp,
} from '@/services/oms/productionFollowUp';
import { asList } from '@/utils/asList';
import { DATE_TIME_FORMAT } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';
import { useSubmit } from '@/utils/useSubmit';

import { OrderCardFiles } from '../components/OrderCardFiles';
import { KnownState } from './KnownState';
import { EXCEPTION_STATUS, exceptionStates } from './status';

type Props = {
  followUp: ProductionFollowUp | null;
  /** Makes the same change to the loaded record that the platform has just made to the stored one. */
  correct: (change: (followUp: ProductionFollowUp) => ProductionFollowUp) => void;
  reload: () => Promise<void>;
};

/** The trouble that was reported. */
export function ExceptionLog({ followUp, correct, reload }: Props) {
  const id = followUp?.id ?? '';
  const records = asList(followUp?.exceptionRecords);
  const [removed, setRemoved] = useState('');
  const [isAsking, setAsking] = useState(false);
  const change = (changeRecords: (held: ExceptionRecord[]) => ExceptionRecord[]) => {
    correct((held) => ({
      ...held,
      exceptionRecords: changeRecords(asList(held.exceptionRecords)),
    }));
    // The platform tells which nodes are still in trouble.
    void reload();
  };

  const solve = async (solved: ExceptionRecord) => {
    await postProductionFollowUpIdSolveException({ id }, { exceptionRecordId: solved.id });
    Toast.success('操作成功');
    const exceptionProcessStatus = EXCEPTION_STATUS.SOLVED;
    change((held) =>
      held.map((one) => (one.id === solved.id ? { ...one, exceptionProcessStatus } : one)),
    );
  };
  const remove = async () => {
    await deleteProductionFollowUpIdReportException({
      id,
      exceptionRecordId: removed,
    });
    Toast.success('删除成功');
    change((held) => held.filter((one) => one.id !== removed));
    setAsking(false);
  };

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <View style={styles.card}>
        {records.length === 0 && <Empty />}
        <Rings data={records}>
          {(record) => (
            <Exception
              record={record}
              onSolve={() => solve(record)}
              onRemove={() => {
                setRemoved(record.id);
                setAsking(true);
              }}
            />
          )}
        </Rings>
      </View>
      <ConfirmModal visible={isAsking} onClose={setAsking} handleConfirm={remove}>
        请确认是否需要删除？
      </ConfirmModal>
    </ScrollView>
  );
}

type ExceptionProps = {
  record: ExceptionRecord;
  onSolve: () => Promise<void>;
  onRemove: () => void;
};

function Exception({ record, onSolve, onRemove }: ExceptionProps) {
  const solve = useSubmit(onSolve);
  return (
    <>
      <View style={styles.head}>
        <Text style={styles.time}>{phoneTime(record.creationTime, DATE_TIME_FORMAT)}</Text>
        <KnownState
          value={record.exceptionProcessStatus ?? EXCEPTION_STATUS.OPEN}
          options={exceptionStates}
        />
      </View>
      <Fact label="汇报人: " value={record.creatorName} />
      <Fact label="异常类型: " value={record.exceptionTypeDesc} />
      <Fact label="异常节点: " value={record.productionNodeName} />
      <Fact label="异常描述: " value={record.exceptionReason} />
      <OrderCardFiles data={record.filePaths} />
      <View style={styles.buttons}>
        {record.exceptionProcessStatus === EXCEPTION_STATUS.OPEN && (
          <ButtonWrapper type="default" onPress={solve}>
            已解决
          </ButtonWrapper>
        )}
        <ButtonWrapper type="disabled" onPress={onRemove} btnStyle={styles.remove}>
          删除
        </ButtonWrapper>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: space.m, paddingBottom: space.m },
  card: { ...panel, padding: space.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  time: { ...text.note, flex: 1 },
  buttons: { flexDirection: 'row', gap: space.s, marginTop: space.xs },
  remove: { borderColor: color.faint, backgroundColor: color.white },
});
