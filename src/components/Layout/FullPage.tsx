import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ButtonWrapper, type Press } from '@/components/Button/ButtonWrapper';
import type { IconName } from '@/components/Icon/glyphs';
import { color, space } from '@/components/theme';

import { BackIcon } from './BackIcon';
import { IsAboveBar } from './PageFooter';
import { PageTitle } from './PageTitle';
import { useStill } from './useStill';

type Props = {
  title: string;
  onBack: () => void;
  /** Shows a cross in place of the arrow. */
  isClose?: boolean;
  /** The button that ends the page. */
  action?: string;
  icon?: IconName;
  onAction?: Press;
  /** A `PageFooter`, in place of the button or beside it. */
  footer?: ReactNode;
  /** False for a body that holds a list of its own. */
  scroll?: boolean;
  children: ReactNode;
};

/** What a `PageLayer` shows: a form or a choice that is as large as the screen. */
export function FullPage({
  title,
  onBack,
  isClose,
  action,
  icon,
  onAction,
  footer,
  scroll = true,
  children,
}: Props) {
  const still = useStill(onAction?.isRunning);
  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.header}>
        <View style={styles.side}>
          <BackIcon onPress={onBack} isClose={isClose} />
        </View>
        <PageTitle style={styles.title}>{title}</PageTitle>
        <View style={[styles.side, styles.right]}>
          {action && (
            <ButtonWrapper icon={icon} onPress={onAction}>
              {action}
            </ButtonWrapper>
          )}
        </View>
      </View>
      {scroll ? (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, still]}
        >
          {children}
        </ScrollView>
      ) : (
        <View style={[styles.fill, still]}>{children}</View>
      )}
      {footer && <IsAboveBar value>{footer}</IsAboveBar>}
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
  title: { flex: 1, textAlign: 'center' },
  content: { flexGrow: 1, gap: space.m, padding: space.m },
  fill: { flex: 1 },
});
