import { Image, StyleSheet, Text, View } from 'react-native';

import { color, fontSize, radius, space, text } from '@/components/theme';
import { Timeline } from '@/components/Timeline/Timeline';
import type { NodeDetailDto } from '@/services/developecenter/proofingOrder';
import { formatDate } from '@/utils/format';

import { colorObj } from './progress';

type Props = { node: NodeDetailDto; number: number; isLast: boolean };

export function NodeRow({ node, number, isLast }: Props) {
  const state = colorObj.at(node.nodeProgress);
  return (
    <Timeline
      renderLeftIcon={<Image source={state?.picture} style={styles.picture} />}
      bottomLine={{ color: color.faint, entry: isLast }}
    >
      <View style={styles.card}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {number}.{node.nodeName}
          </Text>
          {node.isWarning && (
            <Image source={require('../../../assets/proofing/warning.png')} style={styles.badge} />
          )}
          <Text numberOfLines={1} style={styles.people}>
            {namesOf(node).join('，')}
          </Text>
          <Text style={[styles.state, { color: state?.color }]}>{state?.text ?? '-'}</Text>
        </View>
        <View style={styles.line}>
          <Text style={styles.time}>计划完成：{timeOf(node.planEndTime)}</Text>
          <Text style={styles.time}>实际完成：{timeOf(node.actualEndTime)}</Text>
        </View>
      </View>
    </Timeline>
  );
}

/** Who works on a node: one person, or those who share it, each of them once. */
function namesOf({ skuDtos, chargePersonName }: NodeDetailDto): string[] {
  const names = skuDtos?.length ? skuDtos.map((sku) => sku.chargePersonName) : [chargePersonName];
  return [...new Set(names.flatMap((name) => name || []))];
}

const timeOf = (time: string | null | undefined) => formatDate(time, 'MM-DD HH:mm');

const styles = StyleSheet.create({
  picture: { width: 15, height: 15 },
  card: {
    gap: space.s,
    marginBottom: space.s,
    padding: space.m,
    borderRadius: radius.m,
    backgroundColor: color.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { ...text.strong, flexShrink: 1, maxWidth: 200 },
  badge: { width: 16, height: 16 },
  people: { ...text.note, flex: 1 },
  state: { fontSize: fontSize.small },
  time: { ...text.note, flex: 1 },
});
