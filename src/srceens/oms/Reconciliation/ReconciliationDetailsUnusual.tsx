import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { Loaded } from '@/components/Empty/Loaded';
import { PictureGrid } from '@/components/Image/PictureGrid';
import { TextSlot } from '@/components/Layout/TextSlot';
import { Toast } from '@/components/Toast/Toast';
import { color, radius, space, text } from '@/components/theme';
import {
  getAbnormalReportingAbnormalDeclaration,
  type AbnormalDeclaration,
} from '@/services/oms/abnormalReporting';
import { postFinancialReconciliationRevocationException } from '@/services/oms/financialReconciliation';
import { useLoad } from '@/utils/useLoad';
import { useSubmit } from '@/utils/useSubmit';

import { errorTypeList, RECONCILIATION } from './status';
import type { OnChanged } from './types';

type Props = { statementId: string; onChanged: OnChanged };

/** What the supplier has found wrong with a statement, until that is taken back. */
export function ReconciliationDetailsUnusual({ statementId: orderId, onChanged }: Props) {
  const load = useLoad(getAbnormalReportingAbnormalDeclaration, { orderId });
  return (
    <View style={styles.box}>
      <Loaded load={load}>
        {(declaration) => <Declaration declaration={declaration} onChanged={onChanged} />}
      </Loaded>
    </View>
  );
}

type DeclarationProps = { declaration: AbnormalDeclaration | null; onChanged: OnChanged };

function Declaration({ declaration, onChanged }: DeclarationProps) {
  const revoke = useSubmit(async () => {
    if (!declaration) return;
    const { orderId: financialReconciliationId, id: operationId } = declaration;
    await postFinancialReconciliationRevocationException({
      financialReconciliationId,
      operationId,
    });
    Toast.success('撤销成功');
    await onChanged((statement) => ({
      ...statement,
      financialReconciliationStatus: RECONCILIATION.OPEN,
    }));
  });
  const type = String(declaration?.operationContent);
  return (
    <>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          已申报异常
        </Text>
        {declaration && (
          <ButtonWrapper type="default" onPress={revoke}>
            撤销申报
          </ButtonWrapper>
        )}
      </View>
      <Line label="异常类型:">{errorTypeList.find(({ value }) => value === type)?.label}</Line>
      <Line label="异常描述:">{declaration?.exceptionDescription}</Line>
      <Line label="图片:">
        <PictureGrid data={declaration?.filePaths} size={96} />
      </Line>
    </>
  );
}

function Line({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.line}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.value}>
        <TextSlot selectable style={text.small}>
          {children}
        </TextSlot>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: space.s,
    padding: space.m,
    borderRadius: radius.l,
    backgroundColor: 'rgba(214, 50, 0, 0.05)',
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...text.strong, color: color.remove },
  line: { flexDirection: 'row', gap: space.s },
  label: { ...text.note, width: 52 },
  value: { flex: 1 },
});
