import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

import { ButtonWrapper, type Press } from '@/components/Button/ButtonWrapper';
import { Layout } from '@/components/Layout/Layout';
import { text } from '@/components/theme';

import { listAt } from '../routes';

type Props = {
  title: string;
  /** Without it there is nothing to save yet. */
  onSave?: Press;
  footer?: ReactNode;
  children: ReactNode;
};

export function EditorFrame({ title, onSave, footer, children }: Props) {
  return (
    <Layout
      scroll={false}
      leftExtra={
        router.canGoBack() && (
          <Pressable role="button" onPress={() => router.dismissTo(listAt)} style={styles.cancel}>
            <Text style={text.link}>取消</Text>
          </Pressable>
        )
      }
      leftStyle={styles.side}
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
      rightStyle={styles.side}
      footerExtra={footer}
    >
      {children}
    </Layout>
  );
}

const styles = StyleSheet.create({
  side: { width: 80 },
  cancel: { justifyContent: 'center', height: 56, paddingRight: 16 },
});
