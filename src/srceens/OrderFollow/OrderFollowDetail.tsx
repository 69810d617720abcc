import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Loaded } from '@/components/Empty/Loaded';
import { BaseImage } from '@/components/Image/BaseImage';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { color, radius, space, text } from '@/components/theme';
import {
  getOrderFollowUpOrderFollowUpDetailFollowUpId,
  type FollowUpInfo,
  type OrderFollowUpDetail as FollowUp,
} from '@/services/productordercenter/orderFollowUp';
import { useLoad } from '@/utils/useLoad';
import { useRouteTexts } from '@/utils/useRouteTexts';

import { NodeTimeline } from './NodeTimeline';
import { ReportRecords } from './ReportRecords';

/** An ordered style from its purchase to its delivery. */
export function OrderFollowDetail() {
  const { id = '' } = useRouteTexts<'id'>();
  const followUp = useLoad(
    getOrderFollowUpOrderFollowUpDetailFollowUpId,
    id ? { followUpId: id } : null,
    { refreshOnReturn: true },
  );
  const [node, setNode] = useState<FollowUpInfo>();
  const [isOpen, setOpen] = useState(false);
  return (
    <Layout leftExtra={<BackIcon />} centerExtra="订单跟进明细" scroll={false}>
      <Loaded load={followUp}>
        {(record) => (
          <>
            <Product info={record?.productInfo} />
            <ScrollView style={styles.panel} contentContainerStyle={styles.timeline}>
              <NodeTimeline
                followUp={record}
                onOpen={(tapped) => {
                  setNode(tapped);
                  setOpen(true);
                }}
              />
            </ScrollView>
          </>
        )}
      </Loaded>
      <BottomSheetModal title={`${node?.nodeName ?? ''} 明细`} visible={isOpen} onClose={setOpen}>
        {node && <ReportRecords followUpId={id} productionPlanId={node.id} />}
      </BottomSheetModal>
    </Layout>
  );
}

function Product({ info }: { info: FollowUp['productInfo'] }) {
  return (
    <View style={styles.product}>
      <BaseImage url={info?.productImageUrl} width={96} height={96} style={styles.picture} />
      <View style={styles.name}>
        <Text style={text.strong}>{info?.productName}</Text>
        <Text style={text.note}>{info?.productCode}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  product: { flexDirection: 'row', gap: space.m, padding: space.m, paddingTop: 0 },
  picture: { width: 96, height: 96, borderRadius: radius.m },
  name: { flex: 1, gap: space.xs },
  panel: {
    flex: 1,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    backgroundColor: color.white,
  },
  timeline: { padding: space.l },
});
