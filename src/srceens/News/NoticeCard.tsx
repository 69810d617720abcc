import { Pressable, StyleSheet, Text } from 'react-native';

import { BaseImage } from '@/components/Image/BaseImage';
import { color, fontSize, radius, space } from '@/components/theme';
import type { NoticeItem } from '@/services/marketplacecenter/notificationManage';

import { NoticeFacts } from './NoticeFacts';

type Props = { notice: NoticeItem; showType: boolean; onPress: () => void };

export function NoticeCard({ notice, showType, onPress }: Props) {
  const { title, description, cover, typeName } = notice;
  return (
    <Pressable role="button" onPress={onPress} style={styles.card}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {!!description && (
        <Text numberOfLines={2} style={styles.description}>
          {description}
        </Text>
      )}
      {!!cover && (
        <BaseImage url={cover} width={720} height={288} contentFit="cover" style={styles.cover} />
      )}
      <NoticeFacts notice={notice} typeName={showType ? typeName : null} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.s, padding: space.m, borderRadius: radius.l, backgroundColor: color.white },
  title: { fontSize: fontSize.title, lineHeight: 24, fontWeight: 'bold', color: color.text },
  description: { fontSize: fontSize.small, lineHeight: 18, color: color.secondary },
  cover: { height: 144, borderRadius: radius.m },
});
