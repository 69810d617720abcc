import { Pressable, Text, useWindowDimensions } from 'react-native';

import { Html } from '@/components/Html/Html';
import { color, fontSize } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';
import type { InstantMessage } from '@/services/messagecenter/instantMessage';

import { cardStyles, FieldRow, RowsCard, type Stamp } from './RowsCard';

export const WORKFLOW_STATUS_ENUM = {
  pending: 2,
  approved: 3,
  rejected: 4,
  termination: 7,
} as const;

const stamps: Record<number, Stamp | undefined> = {
  [WORKFLOW_STATUS_ENUM.approved]: { glyph: 'yinzhang-yitongguo', color: color.success },
  [WORKFLOW_STATUS_ENUM.rejected]: { glyph: 'yinzhang-yijujue', color: color.danger },
  [WORKFLOW_STATUS_ENUM.termination]: { glyph: 'yinzhang-yizhongzhi', color: color.danger },
};

const explain = () => Toast.warn('请到PC端进行审批');

export function Approval({ item: { content, extraData } }: { item: InstantMessage }) {
  const { width } = useWindowDimensions();
  const status = Number(extraData?.workflowStatus);
  const isWaiting = status === WORKFLOW_STATUS_ENUM.pending && extraData?.canApproval;
  return (
    <RowsCard
      title={content.title}
      stamp={stamps[status]}
      footer={
        isWaiting && (
          <Pressable role="button" onPress={explain}>
            <Text style={cardStyles.action}>审核</Text>
          </Pressable>
        )
      }
    >
      {Object.entries(extraData?.ui ?? {}).map(([label, value]) => (
        <FieldRow key={label} label={label}>
          <Html html={value} mediaWidth={width - 120} fontSize={fontSize.small} />
        </FieldRow>
      ))}
    </RowsCard>
  );
}
