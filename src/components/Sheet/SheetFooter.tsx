import type { Press } from '@/components/Button/ButtonWrapper';
import type { IconName } from '@/components/Icon/glyphs';
import { color } from '@/components/theme';

import { Action, ActionRow } from './ActionRow';

type Props = {
  cancelText: string;
  onCancel: () => void;
  confirmText: string;
  confirmIcon?: IconName;
  /** A submit shows in the button that it runs. */
  onConfirm: Press;
};

/** The foot of a sheet: the answer on the right applies what was chosen. */
export function SheetFooter({ cancelText, onCancel, confirmText, confirmIcon, onConfirm }: Props) {
  return (
    <ActionRow
      left={<Action label={cancelText} color={color.text} onPress={onCancel} />}
      right={
        <Action label={confirmText} color={color.primary} icon={confirmIcon} onPress={onConfirm} />
      }
    />
  );
}
