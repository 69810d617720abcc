import type { ReactNode } from 'react';

import { BackIcon } from './BackIcon';
import { Layout } from './Layout';

type Props = { onBack?: () => void; children: ReactNode };

/** In the place of a page that can't be drawn: a message, and the way back. */
export function BrokenPage({ onBack, children }: Props) {
  return (
    <Layout leftExtra={<BackIcon onPress={onBack} />} scroll={false}>
      {children}
    </Layout>
  );
}
