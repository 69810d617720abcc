import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { ButtonWrapper, type Press } from '@/components/Button/ButtonWrapper';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { text } from '@/components/theme';

type Props = {
  title: string;
  /** A part of a check is closed, the check itself is left. */
  isPart?: boolean;
  /** Without it there is nothing to save yet. */
  onSave?: Press;
  scroll?: boolean;
  children: ReactNode;
};

export function EditorPage({ title, isPart = false, onSave, scroll = false, children }: Props) {
  return (
    <Layout
      scroll={scroll}
      leftExtra={<BackIcon isClose={isPart} />}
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
    >
      {children}
    </Layout>
  );
}

const side = { width: 80 };
