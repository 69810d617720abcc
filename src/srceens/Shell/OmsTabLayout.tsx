import type { ComponentProps } from 'react';

import { MainTabs } from './MainTabs';

const tabs: ComponentProps<typeof MainTabs>['tabs'] = [
  { name: 'index', title: '首页', glyphs: ['shouye-shi', 'shouye-xian'] },
  { name: 'work', title: '工作', glyphs: ['guanzhu', 'dingyue'] },
];

/** The supplier portal's tabs. */
export function OmsTabLayout() {
  return <MainTabs tabs={tabs} />;
}
