import { ScrollView, StyleSheet, View } from 'react-native';

import { useProofingOrder } from '@/business/ProofingOrder/useProofingOrder';
import { SystemInfo, type SystemInfoItem } from '@/components/InfoCard/SystemInfo';
import { Loaded } from '@/components/Empty/Loaded';
import { color, space } from '@/components/theme';
import type { ProofingOrder } from '@/services/developecenter/proofingOrder';
import { asList } from '@/utils/asList';
import { DATE_FORMAT, formatDate } from '@/utils/format';

import { ProofingActions } from './ProofingActions';
import { SkuCard } from './SkuCard';
import { supplierText } from './texts';

const dateRow = (
  name: string,
  key: 'fabricDemandTime' | 'ingredientsDemandTime' | 'sampleDemandTime' | 'sampleDeliveryTime',
): SystemInfoItem<ProofingOrder> => ({
  name,
  renderValue: (order) => formatDate(order[key], DATE_FORMAT),
});

const facts: SystemInfoItem<ProofingOrder>[] = [
  { name: '打样单号:', key: 'proofingCode' },
  { name: '是否加急:', renderValue: ({ isUrgent }) => (isUrgent ? '是' : '否') },
  { name: '打样方式:', key: 'proofingModeName' },
  { name: '样板类型:', key: 'templateTypeName' },
  { name: '供应商:', renderValue: supplierText },
  dateRow('面料需求时间:', 'fabricDemandTime'),
  dateRow('辅料需求时间:', 'ingredientsDemandTime'),
  dateRow('样衣需求时间:', 'sampleDemandTime'),
  dateRow('交付时间:', 'sampleDeliveryTime'),
];

const instructions: SystemInfoItem<ProofingOrder>[] = [
  { name: '改版原因', key: 'revisionReason' },
  { name: '款式要求', key: 'productRequire' },
  { name: '物料要求', key: 'materialRequire' },
  { name: '置版要求', key: 'templatemakeRequire' },
  { name: '工艺要求', key: 'technologyRequire' },
  { name: '备注', key: 'remark', renderValueStyle: { borderBottomWidth: 0, paddingBottom: 0 } },
];

/** The order itself, and what can be done with it. */
export function ProofingInfo({ proofingOrderId }: { proofingOrderId: string }) {
  const load = useProofingOrder(proofingOrderId);
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Loaded load={load}>
          {(record) => (
            <>
              <SystemInfo
                title="基本信息"
                isGrid
                infoList={facts}
                infoData={record?.proofingOrder}
              />
              <SystemInfo
                title="打样指示"
                isGrid
                infoList={instructions}
                infoData={record?.proofingOrder}
                itemCustomStyle={styles.instruction}
              />
              <SkuCard skus={asList(record?.qtys)} />
            </>
          )}
        </Loaded>
      </ScrollView>
      <ProofingActions proofingOrderId={proofingOrderId} record={load.data} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // The tabs above keep their distance already.
  content: { flexGrow: 1, marginTop: -space.s, paddingBottom: space.m },
  instruction: {
    width: '100%',
    paddingBottom: space.s,
    borderBottomWidth: 1,
    borderBottomColor: color.background,
  },
});
