import { withLayoutContext } from 'expo-router';
import {
  TabRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type NavigationProp,
  type ParamListBase,
  type TabNavigationState,
} from 'expo-router/react-navigation';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/Button/Pressable';
import { Boundary } from '@/components/Empty/Boundary';
import { Icon } from '@/components/Icon/Icon';
import type { IconName } from '@/components/Icon/glyphs';
import { color, fontSize, space } from '@/components/theme';
import { usePageName } from '@/device/page';

type Tab = {
  name: string;
  title: string;
  /** The glyphs while the tab is open and while another one is. */
  glyphs: [focused: IconName, otherwise: IconName];
};

type State = TabNavigationState<ParamListBase>;

type Props = { tabs: Tab[] } & DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  State,
  object,
  EventMapBase,
  NavigationProp<ParamListBase>
>;

/** The tabs with the bar at their foot. A tab is made when it is first opened, and stays. */
function TabNavigator({ tabs, ...options }: Props) {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder(
    TabRouter,
    options,
  );
  const { bottom } = useSafeAreaInsets();
  const current = state.routes[state.index].key;
  const [opened, setOpened] = useState([current]);
  if (!opened.includes(current)) setOpened([...opened, current]);
  usePageName(tabs.find(({ name }) => name === state.routes[state.index].name)?.title);
  return (
    <NavigationContent>
      <View style={styles.pages}>
        {state.routes.map(
          ({ key }) =>
            opened.includes(key) && (
              <View key={key} style={[styles.page, key !== current && styles.covered]}>
                <Boundary>{descriptors[key].render()}</Boundary>
              </View>
            ),
        )}
      </View>
      <View role="tablist" style={[styles.bar, { paddingBottom: bottom }]}>
        {tabs.map(({ name, title, glyphs }) => {
          const isOpen = name === state.routes[state.index].name;
          const tint = isOpen ? color.primary : color.secondary;
          return (
            <Pressable
              key={name}
              role="tab"
              aria-selected={isOpen}
              tabIndex={isOpen ? 0 : -1}
              onPress={() => navigation.navigate(name)}
              style={styles.item}
            >
              <Icon name={glyphs[isOpen ? 0 : 1]} size={20} color={tint} />
              <Text style={[styles.label, { color: tint }]}>{title}</Text>
            </Pressable>
          );
        })}
      </View>
    </NavigationContent>
  );
}

/**
 * The main tabs, the same for both faces of the app. Every start draws them: the router's own tabs, with
 * their headers and animations, would cost it a good deal more.
 */
export const MainTabs = withLayoutContext<object, typeof TabNavigator, State, EventMapBase>(
  TabNavigator,
);

const styles = StyleSheet.create({
  pages: { flex: 1 },
  page: { ...StyleSheet.absoluteFill, backgroundColor: color.background },
  covered: { display: 'none' },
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
