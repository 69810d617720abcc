import { xor } from 'es-toolkit';
import { router } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { VirtualList } from '@/components/BaseList/VirtualList';
import { CapsuleButton } from '@/components/Button/CapsuleButton';
import { Empty } from '@/components/Empty/Empty';
import { FooterButton, PageFooter } from '@/components/Layout/PageFooter';
import { Toast } from '@/components/Toast/Toast';
import { color, panel, space } from '@/components/theme';
import {
  postFinancialReconciliationBatchConfirmReconciliation,
  type FinancialReconciliationStatement,
} from '@/services/oms/financialReconciliation';
import { asList } from '@/utils/asList';
import { DATE_TIME_FORMAT } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';
import { useSubmit } from '@/utils/useSubmit';

import { CardFacts } from '../components/CardFacts';
import { OrderCardHeader } from '../components/OrderCardHeader';
import { OrderCardRemark } from '../components/OrderCardRemark';
import { ReconciliationDetailsAmountInformation } from '../components/ReconciliationDetailsAmountInformation';
import { ReconciliationDetailsTotalAmount } from '../components/ReconciliationDetailsTotalAmount';
import { ReconciliationDetailsUnusual } from './ReconciliationDetailsUnusual';
import { StatementLineDetail } from './StatementLineDetail';
import { groupsByOrder, groupsByStyle } from './statementLines';
import {
  FINANCIAL_RECONCILIATION_STATUS_ENUM as STATUS,
  getStatusList,
  RECONCILIATION,
} from './status';
import { belowTags, StatementTags } from './StatementTags';
import type { OnChanged } from './types';

type Props = { data: FinancialReconciliationStatement | null; onChanged: OnChanged };

/** What a statement says. One that waits for the supplier is confirmed or disputed here. */
export function ReconciliationInformation({ data, onChanged }: Props) {
  const [isByStyle, setByStyle] = useState(false);
  /** The places of the closed cards. A card can't keep this itself: far from the screen it is unmounted. */
  const [folded, setFolded] = useState<number[]>([]);
  const group = (byStyle: boolean) => {
    setByStyle(byStyle);
    setFolded([]);
  };
  if (!data) return <Empty />;
  const statuses = getStatusList(data.financialReconciliationStatus, data.paymentStatus);
  const isPending = statuses[0] === STATUS.Pending_Reconciliation;
  const orders = asList(data.financialReconciliationSubs);
  const styledGoods = asList(data.financialReconciliationProductList);
  const summary = (
    <View style={styles.summary}>
      {statuses[0] === STATUS.Bill_Abnormal && (
        <ReconciliationDetailsUnusual statementId={data.id} onChanged={onChanged} />
      )}
      <View style={styles.card}>
        <View style={styles.head}>
          <OrderCardHeader
            title={data.settleAccountFullName}
            code={data.purchaseOrderNo}
            extra={<StatementTags statuses={statuses} />}
          />
        </View>
        <CardFacts
          title={data.reconciliationName}
          style={belowTags(statuses)}
          facts={[
            { label: '客户名称', value: data.settleAccountFullName },
            { label: '对账单号', value: data.code },
            { label: '创建时间', value: phoneTime(data.creationTime, DATE_TIME_FORMAT) },
          ]}
        />
        <ReconciliationDetailsTotalAmount data={data} isReconciled={!isPending} />
        <ReconciliationDetailsAmountInformation data={data} />
        <OrderCardRemark data={data.remark} />
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.groupings}
      >
        <CapsuleButton
          title={`按单对账（${orders.length}）`}
          isActive={!isByStyle}
          onPress={() => group(false)}
        />
        <CapsuleButton
          title={`按款对账（${styledGoods.length}）`}
          isActive={isByStyle}
          onPress={() => group(true)}
        />
      </ScrollView>
    </View>
  );
  return (
    <>
      <VirtualList
        testID="lines"
        // The summary is a row: below a header, the list would at first draw one order more than it needs.
        data={[null, ...(isByStyle ? groupsByStyle(styledGoods) : groupsByOrder(orders))]}
        keyExtractor={(group, index) => (group ? `${isByStyle} ${index}` : 'summary')}
        renderItem={({ item, index }) =>
          item ? (
            <StatementLineDetail
              group={item}
              isByStyle={isByStyle}
              isOpen={!folded.includes(index)}
              onFold={() => setFolded((places) => xor(places, [index]))}
            />
          ) : (
            summary
          )
        }
        initialNumToRender={2}
        maxToRenderPerBatch={1}
        contentContainerStyle={styles.page}
      />
      {isPending && <AnswerBar statementId={data.id} onChanged={onChanged} />}
    </>
  );
}

type AnswerProps = { statementId: string; onChanged: OnChanged };

function AnswerBar({ statementId: id, onChanged }: AnswerProps) {
  const confirm = useSubmit(async () => {
    await postFinancialReconciliationBatchConfirmReconciliation({ ids: [id] });
    Toast.success('确认成功');
    await onChanged((statement) => ({
      ...statement,
      financialReconciliationStatus: RECONCILIATION.CONFIRMED,
    }));
  });
  const dispute = () => {
    if (confirm.isRunning) return;
    router.push({ pathname: '/oms/financialReconciliation/reportAnomaly', params: { id } });
  };
  return (
    <PageFooter>
      <FooterButton onPress={confirm} style={styles.confirm}>
        确认对账无误，申请付款
      </FooterButton>
      <FooterButton onPress={dispute} btnStyle={styles.dispute}>
        申报异常
      </FooterButton>
    </PageFooter>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m, padding: space.m, paddingTop: 0 },
  summary: { gap: space.m },
  card: { ...panel, gap: space.m, padding: space.m },
  head: { paddingBottom: space.m, borderBottomWidth: 1, borderBottomColor: color.background },
  groupings: { gap: space.m },
  confirm: { flexGrow: 2 },
  dispute: { borderColor: color.remove, backgroundColor: color.remove },
});
