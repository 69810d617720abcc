import { Linking, Text } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { getWebAddress } from '@/components/Html/safeValues';
import { color, text } from '@/components/theme';
import type { InstantMessage } from '@/services/messagecenter/instantMessage';
import { asText } from '@/utils/text';

import { cardStyles, CardRow, fieldsOf, RowsCard, type Stamp } from './RowsCard';

export const EXPORT_STEP_STATUS_ENUM = {
  pending: 1,
  success: 2,
  partSuccess: 3,
  error: 4,
} as const;

const stamps: Record<number, Stamp | undefined> = {
  [EXPORT_STEP_STATUS_ENUM.pending]: { glyph: 'yinzhang-jinhangzhong', color: color.info },
  [EXPORT_STEP_STATUS_ENUM.success]: { glyph: 'yinzhang-chenggong', color: color.success },
  [EXPORT_STEP_STATUS_ENUM.partSuccess]: {
    glyph: 'yinzhang-bufenchenggong',
    color: color.success,
  },
  [EXPORT_STEP_STATUS_ENUM.error]: { glyph: 'yinzhang-shibai', color: color.remove },
};

/** How far an export is. Once it has ended, with its file. */
export function ExportComponent({ item: { content, extraData } }: { item: InstantMessage }) {
  const status = Number(extraData?.stepStatus);
  const hasEnded = status in stamps && status !== EXPORT_STEP_STATUS_ENUM.pending;
  const file = hasEnded && getWebAddress(asText(extraData?.fileUrl));
  return (
    <RowsCard
      title={content.title}
      stamp={stamps[status]}
      footer={
        file && (
          <Pressable role="link" onPress={() => Linking.openURL(file)}>
            <Text style={cardStyles.action}>下载链接</Text>
          </Pressable>
        )
      }
    >
      {fieldsOf(extraData).map(([label, value]) => (
        <CardRow key={label} label={label}>
          <Text style={text.small}>{value}</Text>
        </CardRow>
      ))}
    </RowsCard>
  );
}
