import { Tabs } from 'expo-router';

import { tabOptions, useTabBar, type Tab } from './tabs';
import { VersionUpdateModal } from './VersionUpdateModal';

const tabs: Tab[] = [
  { name: 'index', title: '首页', glyphs: ['shouye-shi', 'shouye-xian'] },
  { name: 'work', title: '工作', glyphs: ['guanzhu', 'dingyue'] },
  { name: 'apply', title: '应用', glyphs: ['yingyong1', 'a-tongyongaCyingyong'] },
  { name: 'manage', title: '经营', glyphs: ['baobiao1', 'baobiao'] },
  { name: 'more', title: '更多', glyphs: ['a-tongyonga2gengduo', 'a-tongyonga2gengduo'] },
];

export function TabLayout() {
  return (
    <>
      <Tabs screenOptions={useTabBar()}>
        {tabs.map((tab) => (
          <Tabs.Screen key={tab.name} name={tab.name} options={tabOptions(tab)} />
        ))}
      </Tabs>
      <VersionUpdateModal />
    </>
  );
}
