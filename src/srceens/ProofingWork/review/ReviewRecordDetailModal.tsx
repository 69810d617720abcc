import { ScrollView, StyleSheet, Text } from 'react-native';

import { Attachment } from '@/components/Attachment/Attachment';
import { Action, ActionRow } from '@/components/Sheet/ActionRow';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import type { ColumnDefinition } from '@/components/Table/columns';
import { Table } from '@/components/Table/Table';
import { Fact } from '@/components/Text/Fact';
import { color, radius, space, text } from '@/components/theme';
import type { ReviewRecordDto } from '@/services/developecenter/researchArchiveReview';
import { addressOf } from '@/utils/addressOf';
import { asList } from '@/utils/asList';
import { formatDate, formatText } from '@/utils/format';

import { issueRows } from './issueTexts';

type Props = {
  curReview: ReviewRecordDto | null;
  onClose: () => void;
  onEdit: (record: ReviewRecordDto) => void;
  onDelete: (record: ReviewRecordDto) => void;
};

const columns: ColumnDefinition<ReturnType<typeof issueRows>[number]>[] = [
  { title: '问题类别', dataIndex: 'value', width: 120, fixed: 'left' },
  { title: '问题项', dataIndex: 'itemsName', width: 150, fixed: 'left' },
];

/** One review in full. */
export function ReviewRecordDetailModal({ curReview, onClose, onEdit, onDelete }: Props) {
  const files = asList(curReview?.files);
  return (
    <BottomSheetModal title="评审详情" visible={curReview !== null} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.content}>
        <Fact label="评审结果:" value={curReview?.result?.value} empty="" />
        <Fact label="评审人:" value={curReview?.reviewerUserName} />
        <Fact
          label="评审时间:"
          value={curReview?.reviewerDate && formatDate(curReview.reviewerDate)}
          empty=""
        />
        <Text style={text.strong}>问题描述</Text>
        <Table
          columns={columns}
          data={issueRows(curReview?.issues)}
          tableStyle={{ maxHeight: 240 }}
        />
        <Fact label="责任部门:" value={curReview?.reviewDeptName} />
        <Text style={text.strong}>评审建议</Text>
        <Text style={styles.opinion}>{formatText(curReview?.reviewOpinion)}</Text>
        <Attachment
          fileList={files.map((file) => ({ ...file, uri: addressOf(file) }))}
          cardStyle={styles.files}
        />
      </ScrollView>
      <ActionRow
        left={
          <Action label="修改" color={color.text} onPress={() => curReview && onEdit(curReview)} />
        }
        right={
          <Action
            label="删除"
            color={color.remove}
            onPress={() => curReview && onDelete(curReview)}
          />
        }
      />
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  content: { minHeight: 300, gap: space.s, paddingHorizontal: space.m },
  opinion: {
    ...text.small,
    minHeight: 100,
    padding: space.m,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
  files: { marginBottom: 0, padding: 0, borderRadius: 0 },
});
