import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/Icon/Icon';
import { color, fontSize, space } from '@/components/theme';

/** Without the strip behind the status bar. */
export const HEADER_BAR_HEIGHT = 96;

export type HeaderBarProps = {
  /** The strip at the foot of the bar. */
  tabs: ReactNode;
  navHeader?: string;
  /** Stands in for the back arrow and the title. */
  renderHeader?: (goBack: () => void) => ReactNode;
  /** False leaves the row of the title out. */
  showLeftIcon?: boolean;
};

/** A page's title with the way back, above its tabs. */
export function BaseHeaderBar({
  tabs,
  navHeader,
  renderHeader,
  showLeftIcon = true,
}: HeaderBarProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { height: HEADER_BAR_HEIGHT + top }]}>
      {showLeftIcon && (
        <View style={styles.row}>
          {renderHeader ? (
            renderHeader(goBack)
          ) : (
            <>
              <BackArrow color={color.secondary} />
              <Text role="heading" numberOfLines={1} style={styles.title}>
                {navHeader}
              </Text>
              <View style={styles.balance} />
            </>
          )}
        </View>
      )}
      {tabs}
    </View>
  );
}

export function BackArrow({ color: glyphColor }: { color: string }) {
  return (
    <Pressable role="button" aria-label="返回" onPress={goBack} style={styles.back}>
      <Icon name="a-jiantoua0zuojiantou" size={20} color={glyphColor} />
    </Pressable>
  );
}

/** A page that was opened by a link has nothing to go back to. */
function goBack() {
  if (router.canGoBack()) router.back();
  else router.push('/');
}

const styles = StyleSheet.create({
  bar: { justifyContent: 'flex-end', backgroundColor: color.background },
  row: { flexDirection: 'row', alignItems: 'center', height: 56, paddingHorizontal: space.m },
  title: { flex: 1, fontSize: fontSize.title, color: color.text, textAlign: 'center' },
  balance: { width: 24 },
  // Takes up 24, and as much again around it for the thumb.
  back: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 56,
    marginHorizontal: -space.m,
  },
});
