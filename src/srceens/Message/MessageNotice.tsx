import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { BaseImage } from '@/components/Image/BaseImage';
import { radius, space, text } from '@/components/theme';
import type { InstantMessage } from '@/services/messagecenter/instantMessage';
import { asText } from '@/utils/text';

import type { Announcement } from './NoticeModal';
import { cardStyles } from './RowsCard';

type Props = { item: InstantMessage; pressCheck: (announcement: Announcement) => void };

/** An announcement in short; a tap opens the whole. */
export function MessageNotice({ item: { content, extraData }, pressCheck }: Props) {
  const { id, cover, publishDateTime } = extraData ?? {};
  const description = asText(extraData?.description);
  return (
    <Pressable
      role="button"
      onPress={() => pressCheck({ id: id ?? '', title: content.title, publishDateTime })}
      style={cardStyles.card}
    >
      <View style={styles.content}>
        <Text numberOfLines={1} style={cardStyles.title}>
          {content.title}
        </Text>
        {description !== '' && <Text style={text.note}>{description}</Text>}
        {!!cover && (
          <BaseImage url={cover} width={720} height={288} contentFit="cover" style={styles.cover} />
        )}
      </View>
      <Text style={cardStyles.action}>详情</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.m, padding: space.m },
  cover: { width: '100%', maxWidth: 360, height: 144, borderRadius: radius.m },
});
