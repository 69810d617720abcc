import { useState } from 'react';
import { Text, useWindowDimensions } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Html } from '@/components/Html/Html';
import { AlertModal } from '@/components/Sheet/AlertModal';
import { color, fontSize } from '@/components/theme';
import type { InstantMessage } from '@/services/messagecenter/instantMessage';

import { cardStyles, CardRow, fieldsOf, RowsCard, type Stamp } from './RowsCard';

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

export function Approval({ item: { content, extraData } }: { item: InstantMessage }) {
  const { width } = useWindowDimensions();
  const [isAlertOpen, setAlertOpen] = useState(false);
  const status = Number(extraData?.workflowStatus);
  const isWaiting = status === WORKFLOW_STATUS_ENUM.pending && extraData?.canApproval;
  return (
    <RowsCard
      title={content.title}
      stamp={stamps[status]}
      footer={
        isWaiting && (
          <>
            <Pressable role="button" onPress={() => setAlertOpen(true)}>
              <Text style={cardStyles.action}>审核</Text>
            </Pressable>
            <AlertModal
              message="请到PC端进行审批"
              visible={isAlertOpen}
              onClose={() => setAlertOpen(false)}
            />
          </>
        )
      }
    >
      {fieldsOf(extraData).map(([label, value]) => (
        <CardRow key={label} label={label}>
          <Html html={value} mediaWidth={width - 120} fontSize={fontSize.small} />
        </CardRow>
      ))}
    </RowsCard>
  );
}
