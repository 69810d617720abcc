import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/Avatar/Avatar';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { EmptyCompact } from '@/components/Empty/Empty';
import { StatusWrapper, type StatusOption } from '@/components/Status/StatusWrapper';
import { Fact } from '@/components/Text/Fact';
import { color, radius, space, text } from '@/components/theme';
import type { InternalAuditResult } from '@/services/developecenter/internalAudit';

import { InternalAuditMethodEnum } from './internalAuditStore';
import { INTERNAL_AUDIT_COMMENT_TAGS } from './review/reviewForm';
import { StarWrapper } from './StarWrapper';

const verdicts: StatusOption<number>[] = [
  { value: 1, label: '通过', status: 'success', icon: 'dui' },
  { value: 0, label: '驳回', status: color.remove, icon: 'a-shidia1qingchu' },
];

type Props = {
  results: InternalAuditResult[];
  method: number;
  /** Opens the user's own review. */
  onEdit: () => void;
};

/** What everybody thinks of a sample. */
export function InternalAuditResultList({ results, method, onEdit }: Props) {
  if (results.length === 0) return <EmptyCompact />;
  return results.map((review, index) => (
    <View key={index} style={[styles.review, index > 0 && styles.next]}>
      <View style={styles.head}>
        <Avatar url={review.internalAuditorInfo?.avatarUrl} size={28} />
        <Text numberOfLines={1} style={styles.name}>
          {review.internalAuditorInfo?.nickName}
        </Text>
        {review.isAllowComment && <Text style={styles.own}>我</Text>}
        <View style={styles.space} />
        {review.isAllowComment && (
          <SmallPressable role="button" onPress={onEdit} style={styles.edit}>
            <Text style={styles.link}>修改</Text>
          </SmallPressable>
        )}
        {method === InternalAuditMethodEnum.SCORE ? (
          <StarWrapper score={Number(review.result)} />
        ) : (
          <StatusWrapper value={review.result === 1 ? 1 : 0} options={verdicts} />
        )}
      </View>
      <Text style={review.comprehensiveComment ? text.body : text.muted}>
        {review.comprehensiveComment || '未评价'}
      </Text>
      {INTERNAL_AUDIT_COMMENT_TAGS.filter(({ key }) => review[key]).map(({ key, label }) => (
        <Fact key={key} label={`${label}: `} value={review[key]} />
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  review: { gap: space.xs, paddingVertical: space.m },
  next: { borderTopWidth: 1, borderColor: color.background },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s, minHeight: 28 },
  name: { ...text.strong, flexShrink: 1 },
  own: {
    ...text.note,
    flexShrink: 0,
    overflow: 'hidden',
    paddingHorizontal: space.xs,
    borderRadius: radius.s,
    backgroundColor: color.background,
  },
  space: { flex: 1 },
  edit: { paddingRight: space.s, borderRightWidth: 1, borderColor: color.faint },
  link: { ...text.note, color: color.primary },
});
