import type { ComponentProps } from 'react';

import { MainTabs } from './MainTabs';
import { VersionUpdateModal } from './VersionUpdateModal';

const tabs: ComponentProps<typeof MainTabs>['tabs'] = [
  { name: 'index', title: '首页', glyphs: ['shouye-shi', 'shouye-xian'] },
  { name: 'work', title: '工作', glyphs: ['guanzhu', 'dingyue'] },
  { name: 'apply', title: '应用', glyphs: ['yingyong1', 'a-tongyongaCyingyong'] },
  { name: 'manage', title: '经营', glyphs: ['baobiao1', 'baobiao'] },
  { name: 'more', title: '更多', glyphs: ['a-tongyonga2gengduo', 'a-tongyonga2gengduo'] },
];

export function TabLayout() {
  return (
    <>
      <MainTabs tabs={tabs} />
      <VersionUpdateModal />
    </>
  );
}
