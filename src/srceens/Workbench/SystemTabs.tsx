import { useState, type ReactNode } from 'react';

import { CustomTabView } from '@/components/Layout/CustomTabView';
import { Tabs } from '@/components/stickTabsDetailPage/Tabs';
import type { MenuModule, MenuSystem } from '@/store/menuStore';
import { asList } from '@/utils/asList';

type Props = {
  systems: MenuSystem[] | null;
  /** Draws the first-level modules of one system. */
  children: (modules: MenuModule[]) => ReactNode;
};

/** A tab for each system that the user may work in. */
export function SystemTabs({ systems, children }: Props) {
  const [chosen, setChosen] = useState(0);
  if (!systems?.length) return null;
  const routes = systems.map((system, place) => ({
    // Two systems may be of one product.
    key: String(place),
    title: system.systemProductName,
    modules: asList(system.roleModules),
  }));
  // The systems may have become fewer.
  const index = Math.min(chosen, routes.length - 1);
  return (
    <CustomTabView
      navigationState={{ index, routes }}
      renderScene={({ route }) => children(route.modules)}
      renderTabBar={({ jumpTo }) => <Tabs data={routes} activeIndex={index} onPress={jumpTo} />}
      onIndexChange={setChosen}
    />
  );
}
