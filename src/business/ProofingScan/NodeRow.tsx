import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { Fact } from '@/components/Text/Fact';
import { color, fontSize, radius, space, text } from '@/components/theme';
import { Timeline } from '@/components/Timeline/Timeline';
import type { NodeDetailDto } from '@/services/developecenter/proofingOrder';
import { formatDate } from '@/utils/format';

import { NodeActions } from './NodeActions';
import type { NodeAction } from './nodeRules';
import { NodePeople } from './NodePeople';
import { colorObj } from './progress';

type Props = {
  node: NodeDetailDto;
  number: number;
  isLast: boolean;
  actions: NodeAction | null;
  /** Gets the progress to be reported. */
  onAct: (progress: number) => void;
};

/** A step of the order. A tap shows what can be done. */
export function NodeRow({ node, number, isLast, actions, onAct }: Props) {
  // Closed again once the nodes are loaded anew: each of them is another record then.
  const [openNode, setOpenNode] = useState<NodeDetailDto | null>(null);
  const isExpand = openNode === node;
  const state = colorObj[node.nodeProgress];
  return (
    <Timeline
      renderLeftIcon={<Image source={state?.picture} style={styles.picture} />}
      bottomLine={{ state: 'next', entry: isLast }}
    >
      <View style={styles.card}>
        <Pressable
          role={actions ? 'button' : undefined}
          aria-expanded={actions ? isExpand : undefined}
          onPress={() => setOpenNode(isExpand ? null : node)}
          style={styles.facts}
        >
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {number}.{node.nodeName}
            </Text>
            {node.isWarning && (
              <Image
                source={require('../../../assets/proofing/warning.png')}
                style={styles.badge}
              />
            )}
            <NodePeople node={node} />
            <Text numberOfLines={1} style={[styles.state, { color: state?.color }]}>
              {state?.text ?? '-'}
            </Text>
            {actions ? (
              <Icon
                name="youlayou"
                size={19}
                color={color.secondary}
                style={isExpand && styles.turned}
              />
            ) : (
              <View style={styles.noArrow} />
            )}
          </View>
          <View style={styles.line}>
            <Fact label="计划完成:" value={timeOf(node.planEndTime)} style={styles.time} />
            <Fact label="实际完成:" value={timeOf(node.actualEndTime)} style={styles.time} />
          </View>
        </Pressable>
        {isExpand && actions && (
          <NodeActions actions={actions} progress={node.progress} onAct={onAct} />
        )}
      </View>
    </Timeline>
  );
}

const timeOf = (time: string | null | undefined) => formatDate(time, 'MM-DD HH:mm');

const styles = StyleSheet.create({
  picture: { width: 15, height: 15 },
  card: { marginBottom: space.s, borderRadius: radius.m, backgroundColor: color.white },
  facts: { gap: space.s, padding: space.m },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { ...text.strong, flexShrink: 1, maxWidth: 200 },
  badge: { width: 16, height: 16 },
  state: { flexShrink: 0, marginLeft: 'auto', fontSize: fontSize.small },
  turned: { transform: [{ rotate: '90deg' }] },
  noArrow: { width: 19 },
  time: { flex: 1 },
});
