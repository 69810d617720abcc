import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { ButtonWrapper, type Press } from '@/components/Button/ButtonWrapper';
import { Layout } from '@/components/Layout/Layout';
import { text } from '@/components/theme';

type Props = {
  title: string;
  /** The way out. */
  left: ReactNode;
  /** Without it there is nothing to save yet. */
  onSave?: Press;
  scroll?: boolean;
  footer?: ReactNode;
  children: ReactNode;
};

/** A page on which a check, or a part of it, is written. */
export function EditorPage({ title, left, onSave, scroll = false, footer, children }: Props) {
  return (
    <Layout
      scroll={scroll}
      leftExtra={left}
      leftStyle={side}
      centerExtra={
        <Text role="heading" style={text.title}>
          {title}
        </Text>
      }
      rightExtra={
        onSave && (
          <ButtonWrapper icon="chucun" onPress={onSave}>
            保存
          </ButtonWrapper>
        )
      }
      rightStyle={side}
      footerExtra={footer}
    >
      {children}
    </Layout>
  );
}

const side = { width: 80 };
