import type { ReactNode } from 'react';

import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';

type Props = {
  title: string;
  /** The arrow leaves the page unless told otherwise. */
  onBack?: () => void;
  rightExtra?: ReactNode;
  /** Fills the page below the header, and scrolls by itself. */
  children: ReactNode;
};

export function ProofingPage({ title, onBack, rightExtra, children }: Props) {
  return (
    <Layout
      scroll={false}
      leftExtra={<BackIcon onPress={onBack} />}
      centerExtra={title}
      rightExtra={rightExtra}
    >
      {children}
    </Layout>
  );
}
