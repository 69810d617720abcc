import { Tabs } from 'expo-router';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import type { IconName } from '@/components/Icon/glyphs';
import { color, fontSize, space } from '@/components/theme';

type Tab = {
  name: string;
  title: string;
  /** The glyphs while the tab is open and while another one is. */
  glyphs: [focused: IconName, otherwise: IconName];
};

const withoutHeader = { headerShown: false };

/** The main tabs with the bar at their foot, the same for both faces of the app. */
export function MainTabs({ tabs }: { tabs: Tab[] }) {
  return (
    <Tabs screenOptions={withoutHeader} tabBar={(bar) => <TabBar {...bar} tabs={tabs} />}>
      {tabs.map(({ name, title }) => (
        <Tabs.Screen key={name} name={name} options={{ title }} />
      ))}
    </Tabs>
  );
}

type BarProps = Parameters<NonNullable<ComponentProps<typeof Tabs>['tabBar']>>[0];

/** Drawn at every start, and a good deal lighter than the navigator's own. */
function TabBar({ state, navigation, insets, tabs }: BarProps & { tabs: Tab[] }) {
  return (
    <View role="tablist" style={[styles.bar, { paddingBottom: insets.bottom }]}>
      {state.routes.map((route, index) => {
        const tab = tabs.find(({ name }) => name === route.name);
        if (!tab) return null;
        const isFocused = index === state.index;
        const tint = isFocused ? color.primary : color.secondary;
        const open = () => {
          const press = { type: 'tabPress', target: route.key, canPreventDefault: true } as const;
          const { defaultPrevented } = navigation.emit(press);
          if (!isFocused && !defaultPrevented) navigation.navigate(route.name, route.params);
        };
        return (
          <Pressable
            key={route.key}
            role="tab"
            aria-selected={isFocused}
            onPress={open}
            style={styles.item}
          >
            <Icon name={tab.glyphs[isFocused ? 0 : 1]} size={20} color={tint} />
            <Text style={[styles.label, { color: tint }]}>{tab.title}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingTop: space.s,
    borderTopWidth: 1,
    borderTopColor: color.background,
    backgroundColor: color.white,
  },
  item: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.xs, height: 56 },
  label: { fontSize: fontSize.small, lineHeight: 16 },
});
