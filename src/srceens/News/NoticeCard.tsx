import { StyleSheet, Text } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { BaseImage } from '@/components/Image/BaseImage';
import { panel, radius, space, text } from '@/components/theme';
import type { NoticeItem } from '@/services/marketplacecenter/notificationManage';

import { NoticeFacts } from './NoticeFacts';

type Props = { notice: NoticeItem; showType: boolean; onPress: () => void };

export function NoticeCard({ notice, showType, onPress }: Props) {
  const { title, description, cover, typeName } = notice;
  return (
    <Pressable role="button" onPress={onPress} style={styles.card}>
      <Text numberOfLines={1} style={text.title}>
        {title}
      </Text>
      {!!description && (
        <Text numberOfLines={2} style={text.note}>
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
  card: { ...panel, gap: space.s, padding: space.m },
  cover: { height: 144, borderRadius: radius.m },
});
