import { isNil } from 'es-toolkit';
import { router } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';

import { NodeStrip } from '@/business/Production/NodeStrip';
import type { RowProps } from '@/components/BaseList/ListRow';
import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { BaseImage } from '@/components/Image/BaseImage';
import { Fact } from '@/components/Text/Fact';
import { color, panel, radius, space, text } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';
import type {
  OrderFollowUpRow,
  OrderProgressInfo,
} from '@/services/productordercenter/orderFollowUp';
import { asList } from '@/utils/asList';
import { DATE_FORMAT, formatDate } from '@/utils/format';

import { FINISHED, lookOf } from './nodeStates';

/** An ordered style with its production. */
export function OrderFollowCard({ listItem: row }: RowProps<OrderFollowUpRow>) {
  const nodes = asList(row.orderProgressInfos);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.supplier}>
          {row.supplierFullName}
        </Text>
        <Text numberOfLines={1} style={text.note}>
          {row.orderCode}
        </Text>
      </View>
      <View style={styles.body}>
        <BaseImage url={row.imgUrl} width={128} height={128} style={styles.picture} />
        <View style={styles.facts}>
          <Text numberOfLines={2} style={text.strong}>
            {row.productName}
          </Text>
          <Text style={text.note}>{row.productCode}</Text>
          <Fact label="跟单员: " value={asList(row.purchaseMans).join(',')} empty="" />
          <Fact label="制单日期: " value={formatDate(row.orderMakeDate, DATE_FORMAT)} />
          <ButtonWrapper type="default" style={styles.report} onPress={() => report(row)}>
            汇报
          </ButtonWrapper>
        </View>
      </View>
      {nodes.length > 2 && <NodeStrip nodes={nodes.map(toStripNode)} />}
    </View>
  );
}

const toStripNode = ({ nodeName, nodeStatus, progress, reportNumber }: OrderProgressInfo) => ({
  ...lookOf(nodeStatus),
  // In state 4 all pieces are made, but the node isn't finished. Only this list shows it in green already.
  ...(nodeStatus === 4 && { color: color.success }),
  name: nodeName,
  rate: rateText(progress, nodeStatus === FINISHED),
  quantity: reportNumber,
});

function rateText(progress: number | null | undefined, isFinished: boolean): string {
  if (!isNil(progress)) return `${Number(progress).toFixed(2)}%`;
  return isFinished ? '100%' : '0%';
}

function report(row: OrderFollowUpRow): void {
  const { followUpId, nodeId, nodeName, currentNodeId, currentProductionPlanId } = row;
  const hasNode = asList(row.orderProgressInfos).some((node) => node.nodeId);
  if (!hasNode && !currentProductionPlanId) {
    Toast('当前数据暂无汇报节点!');
    return;
  }
  router.push({
    pathname: '/orderFollow/report/[id]',
    params: {
      id: followUpId,
      followUpId,
      nodeId: nodeId ?? '',
      nodeName: nodeName ?? '',
      productionPlanId: currentNodeId || currentProductionPlanId || '',
    },
  });
}

const styles = StyleSheet.create({
  card: { ...panel, gap: space.m, marginBottom: space.s, padding: space.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  supplier: { ...text.strong, flex: 1 },
  body: { flexDirection: 'row', gap: space.m },
  picture: { width: 128, height: 128, borderRadius: radius.m },
  facts: { flex: 1 },
  report: { alignItems: 'flex-end', marginTop: 'auto', paddingTop: space.xs },
});
