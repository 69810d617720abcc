import type { ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { EditorPage } from '@/components/Layout/EditorPage';
import { text } from '@/components/theme';
import { canGoBack, goBack } from '@/utils/goBack';

export function EditorFrame(page: Omit<ComponentProps<typeof EditorPage>, 'left' | 'scroll'>) {
  return (
    <EditorPage
      {...page}
      scroll={false}
      left={
        canGoBack() && (
          <Pressable role="button" onPress={goBack} style={styles.cancel}>
            <Text style={text.link}>取消</Text>
          </Pressable>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  cancel: { justifyContent: 'center', height: 56, paddingRight: 16 },
});
