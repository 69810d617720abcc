import type { ComponentProps } from 'react';
import { Tabs } from 'expo-router';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/Icon/Icon';
import { color, fontSize, space } from '@/components/theme';

type Options = Exclude<ComponentProps<typeof Tabs.Screen>['options'], undefined | Function>;

type Tab = {
  name: string;
  title: string;
  /** The glyphs while the tab is open and while another one is. */
  glyphs: [focused: string, otherwise: string];
};

/** The bar at the foot of the main tabs, the same for both faces of the app. */
export function useTabBar(): Options {
  const { bottom } = useSafeAreaInsets();
  return {
    headerShown: false,
    tabBarActiveTintColor: color.primary,
    tabBarInactiveTintColor: color.secondary,
    tabBarLabelPosition: 'below-icon',
    tabBarIconStyle: styles.icon,
    tabBarLabelStyle: styles.label,
    tabBarItemStyle: styles.item,
    tabBarStyle: [styles.bar, { height: 64 + bottom, paddingBottom: bottom }],
  };
}

export function tabOptions({ title, glyphs: [focusedGlyph, glyph] }: Tab): Options {
  return {
    title,
    tabBarIcon: ({ focused, color: tint }) => (
      <Icon name={focused ? focusedGlyph : glyph} size={20} color={tint} />
    ),
  };
}

const styles = StyleSheet.create({
  bar: { paddingTop: space.s, borderTopWidth: 1, borderTopColor: color.background },
  item: { height: 48 },
  icon: { height: 20 },
  label: { fontSize: fontSize.small, lineHeight: 16 },
});

export type { Tab };
