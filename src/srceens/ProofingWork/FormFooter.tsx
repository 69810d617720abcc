import type { ReactNode } from 'react';

import type { Press } from '@/components/Button/ButtonWrapper';
import { FooterButton, PageFooter } from '@/components/Layout/PageFooter';

/** `isRunning` tells of what a press has led to, such as the save after a question. */
type Button = { label: string; onPress: Press; isRunning?: boolean };

type Props = {
  minor: Button;
  major: Button;
  /** What is in the form is saved already. */
  isResting?: boolean;
  /** Stands before the buttons, which are then no wider than they must be. */
  children?: ReactNode;
};

/** The two ways to save a form, at the foot of its page. */
export function FormFooter({ minor, major, isResting = false, children }: Props) {
  const draw = ({ label, onPress, isRunning }: Button, type: 'default' | 'primary') => (
    <FooterButton
      type={isResting ? 'disabled' : type}
      onPress={isResting ? undefined : onPress}
      isRunning={isRunning}
      style={children ? narrow : undefined}
    >
      {label}
    </FooterButton>
  );
  return (
    <PageFooter>
      {children}
      {draw(minor, 'default')}
      {draw(major, 'primary')}
    </PageFooter>
  );
}

const narrow = { flexGrow: 0, flexBasis: 'auto' } as const;
