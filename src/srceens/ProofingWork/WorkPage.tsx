import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { text } from '@/components/theme';

type Props = {
  title: string;
  /** It leaves the page unless told otherwise. */
  onBack?: () => void;
  rightExtra?: ReactNode;
  /** Fills the page below the header, and scrolls by itself. */
  children: ReactNode;
};

export function WorkPage({ title, onBack, rightExtra, children }: Props) {
  return (
    <Layout
      scroll={false}
      leftExtra={<BackIcon onPress={onBack} />}
      centerExtra={
        <Text role="heading" style={text.title}>
          {title}
        </Text>
      }
      rightExtra={rightExtra}
    >
      {children}
    </Layout>
  );
}
