import { Tabs } from 'expo-router';

import { tabOptions, useTabBar, type Tab } from './tabs';

const tabs: Tab[] = [
  { name: 'index', title: '首页', glyphs: ['shouye-shi', 'shouye-xian'] },
  { name: 'work', title: '工作', glyphs: ['guanzhu', 'dingyue'] },
];

/** The supplier portal's tabs. */
export function OmsTabLayout() {
  return (
    <Tabs screenOptions={useTabBar()}>
      {tabs.map((tab) => (
        <Tabs.Screen key={tab.name} name={tab.name} options={tabOptions(tab)} />
      ))}
    </Tabs>
  );
}
