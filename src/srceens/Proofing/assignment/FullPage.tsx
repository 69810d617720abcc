import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import type { IconName } from '@/components/Icon/glyphs';
import { BackIcon } from '@/components/Layout/BackIcon';
import { color, space, text } from '@/components/theme';

type Props = {
  title: string;
  onBack: () => void;
  /** The button that ends the page. */
  action: string;
  icon?: IconName;
  onAction: () => void;
  children: ReactNode;
};

/** A page in a layer above its screen. */
export function FullPage({ title, onBack, action, icon, onAction, children }: Props) {
  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.header}>
        <View style={styles.side}>
          <BackIcon onPress={onBack} />
        </View>
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <ButtonWrapper icon={icon} onPress={onAction} style={[styles.side, styles.right]}>
          {action}
        </ButtonWrapper>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.background },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingHorizontal: space.m,
  },
  side: { width: 88 },
  right: { alignItems: 'flex-end' },
  title: { ...text.title, flex: 1, textAlign: 'center' },
  content: { flexGrow: 1, gap: space.m, padding: space.m },
});
