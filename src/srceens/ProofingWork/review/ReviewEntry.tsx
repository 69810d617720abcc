import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Picture } from '@/components/Attachment/Picture';
import { Avatar } from '@/components/Avatar/Avatar';
import { Pressable } from '@/components/Button/Pressable';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { Icon } from '@/components/Icon/Icon';
import { Fact } from '@/components/Text/Fact';
import { color, space, text } from '@/components/theme';
import { Timeline } from '@/components/Timeline/Timeline';
import type { ReviewRecordDto } from '@/services/developecenter/researchArchiveReview';
import { addressOf } from '@/utils/addressOf';
import { asList } from '@/utils/asList';
import { formatDate, formatText } from '@/utils/format';

import { issueText } from './issueTexts';

type Props = {
  record: ReviewRecordDto;
  isLast: boolean;
  onEdit: () => void;
  onDelete: () => void;
  onOpen: () => void;
};

export function ReviewEntry({ record, isLast, onEdit, onDelete, onOpen }: Props) {
  const files = asList(record.files);
  return (
    <Timeline
      renderLeftIcon={<Avatar url={record.reviewerUserHeadImgUrl} size={40} />}
      bottomLine={{ state: 'next', entry: isLast }}
    >
      <View style={styles.entry}>
        <View style={styles.head}>
          <View style={styles.person}>
            <Text style={text.strong}>{formatText(record.reviewerUserName)}</Text>
            <Text style={text.note}>{formatDate(record.reviewerDate)}</Text>
          </View>
          <SmallPressable role="button" aria-label="修改" onPress={onEdit}>
            <Icon name="bianji" size={18} color={color.secondary} />
          </SmallPressable>
          <SmallPressable role="button" aria-label="删除" onPress={onDelete}>
            <Icon name="a-tongyongaNlajitong" size={18} color={color.secondary} />
          </SmallPressable>
        </View>
        <Text style={text.strong}>{formatText(record.result?.value)}</Text>
        <Fact label="问题描述:" value={issueText(record.issues)} />
        <Fact label="责任部门:" value={record.reviewDeptName} />
        <Fact label="评审建议:" value={record.reviewOpinion} />
        {files.length > 0 && (
          <ScrollView horizontal showsHorizontalScrollIndicator={false}>
            <Picture list={files.map((file) => ({ ...file, uri: addressOf(file) }))} />
          </ScrollView>
        )}
        <Pressable role="button" onPress={onOpen} style={styles.link}>
          <Text style={text.link}>详情</Text>
          <Icon name="youlayou" size={16} color={color.primary} />
        </Pressable>
      </View>
    </Timeline>
  );
}

const styles = StyleSheet.create({
  entry: { marginLeft: space.l, marginBottom: space.l, gap: space.xs },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.xl },
  person: { flex: 1 },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', minHeight: 44 },
});
