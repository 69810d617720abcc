import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { SmallPressable } from '@/components/Button/SmallPressable';
import { Icon } from '@/components/Icon/Icon';
import { Fact } from '@/components/Text/Fact';
import { Timeline } from '@/components/Timeline/Timeline';
import { color, space, text } from '@/components/theme';
import type {
  FollowUpInfo,
  OrderFollowUpDetail,
} from '@/services/productordercenter/orderFollowUp';
import { toPercent } from '@/utils/amount';
import { asList } from '@/utils/asList';
import { phoneTime } from '@/utils/phoneTime';

import { lookOf } from './nodeStates';

type Props = {
  followUp: OrderFollowUpDetail | null;
  /** Shows what was reported on a node. */
  onOpen: (node: FollowUpInfo) => void;
};

/** The purchase, each node of the production, and the end. */
export function NodeTimeline({ followUp, onOpen }: Props) {
  const { startNodeInfo: start, finishNodeInfo: finish } = followUp ?? {};
  const nodes = asList(followUp?.followUpInfos);
  return (
    <>
      <Step
        label={1}
        status={start?.nodeStatus}
        title={`${start?.nodeName ?? '采购'}（${start?.purchaseNum || 0}）`}
      >
        <Fact label="交付日期：" value={phoneTime(start?.deliverTime)} />
      </Step>
      {nodes.map((node, index) => (
        <Step
          key={node.id}
          label={index + 2}
          status={node.nodeStatus}
          title={`${node.nodeName || '-'}（${node.reportNumber || 0}/${percentOf(node)}%）`}
        >
          <Fact label="计划：" value={spanOf(node.planBeginTime, node.planEndTime)} />
          <Fact label="实际：" value={spanOf(node.actualBeginTime, node.actualEndTime)} />
          <SmallPressable
            role="button"
            aria-label={`查看明细 ${node.nodeName ?? ''}`}
            hitSlop={space.s}
            onPress={() => onOpen(node)}
            style={styles.link}
          >
            <Text style={styles.linkText}>查看明细</Text>
            <Icon name="youlayou" size={12} color={color.primary} />
          </SmallPressable>
        </Step>
      ))}
      <Step
        isLast
        label={nodes.length + 2}
        status={finish?.nodeStatus}
        title={finish?.nodeName ?? '完成'}
      >
        <Fact label="完成日期：" value={phoneTime(finish?.finishTime)} />
        <Fact label="交付日期：" value={phoneTime(finish?.finishDeliverTime)} />
      </Step>
    </>
  );
}

const percentOf = ({ process }: FollowUpInfo) => Math.round(Number(toPercent(process ?? 0)));

const spanOf = (begin: string | null | undefined, end: string | null | undefined) =>
  `${phoneTime(begin)} ~ ${phoneTime(end)}`;

type StepProps = {
  label: number;
  status: number | null | undefined;
  title: string;
  isLast?: boolean;
  children: ReactNode;
};

function Step({ label, status, title, isLast = false, children }: StepProps) {
  const look = lookOf(status);
  return (
    <Timeline point={{ ...look, label }} bottomLine={{ color: color.faint, entry: isLast }}>
      <View style={styles.step}>
        <Text style={[text.strong, { color: look.color }]}>{title}</Text>
        {children}
      </View>
    </Timeline>
  );
}

const styles = StyleSheet.create({
  step: { marginTop: -2, marginLeft: space.s, paddingBottom: space.l },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  linkText: { ...text.small, color: color.primary },
});
