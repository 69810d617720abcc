import type { ReactNode } from 'react';

import { ButtonWrapper, type Press } from '@/components/Button/ButtonWrapper';

import { BackIcon } from './BackIcon';
import { Layout } from './Layout';

type Props = {
  title: string;
  /** The way out, in place of a cross that leaves the page. */
  left?: ReactNode;
  /** What the button says. */
  action?: string;
  /** Without it there is nothing to save yet, and no button. */
  onSave?: Press;
  /** A `PageFooter`. */
  footer?: ReactNode;
  /** False for a body that scrolls by itself. */
  scroll?: boolean;
  children: ReactNode;
};

/** A page on which something is written, and saved by the button in its header. */
export function EditorPage({ title, left, action = '保存', onSave, footer, ...body }: Props) {
  return (
    <Layout
      leftExtra={left ?? <BackIcon isClose />}
      leftStyle={side}
      centerExtra={title}
      rightExtra={
        onSave && (
          <ButtonWrapper icon="chucun" onPress={onSave}>
            {action}
          </ButtonWrapper>
        )
      }
      rightStyle={side}
      isSaving={onSave?.isRunning}
      footerExtra={footer}
      {...body}
    />
  );
}

const side = { width: 80 };
