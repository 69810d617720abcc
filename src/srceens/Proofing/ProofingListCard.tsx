import { StyleSheet, Text, View } from 'react-native';

import type { RowProps } from '@/components/BaseList/ListRow';
import { PictureCard } from '@/components/Card/PictureCard';
import { StatusWrapper } from '@/components/Status/StatusWrapper';
import { Fact } from '@/components/Text/Fact';
import { fontSize, radius, space, text } from '@/components/theme';
import type { ProofingOrderListItem } from '@/services/developecenter/proofingOrder';
import { DATE_FORMAT, formatDate } from '@/utils/format';

import { auditStates, proofingStateColors } from './status';

export function ProofingListCard({ listItem }: RowProps<ProofingOrderListItem>) {
  const { proofingState, proofingStateValue, auditState } = listItem;
  const { text, ground, border } = proofingStateColors(proofingState);
  return (
    <PictureCard url={listItem.imgUrl}>
      <View style={styles.line}>
        <Text style={styles.code}>{listItem.proofingCode}</Text>
        <View style={[styles.tag, { backgroundColor: ground, borderColor: border }]}>
          <Text style={[styles.tagText, { color: text }]}>{proofingStateValue}</Text>
        </View>
      </View>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.type}>
          {listItem.templateType}
        </Text>
        <View style={styles.state}>
          <StatusWrapper value={auditState} options={auditStates} />
        </View>
      </View>
      <Fact
        label="样衣: "
        value={`[${listItem.sampleCode ?? ''}]${listItem.sampleName ?? ''}`}
        numberOfLines={1}
      />
      <Fact label="设计师: " value={listItem.designer} numberOfLines={1} />
      <Fact label="创建时间: " value={formatDate(listItem.creationTime, DATE_FORMAT)} />
    </PictureCard>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  code: { ...text.strong, flex: 1 },
  type: { ...text.note, flex: 1 },
  // Without its own margin the label ends where the tag above it does.
  state: { marginRight: -space.xs },
  tag: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 64,
    height: 24,
    paddingHorizontal: space.xs,
    borderWidth: 1,
    borderRadius: radius.s,
  },
  tagText: { fontSize: fontSize.small },
});
