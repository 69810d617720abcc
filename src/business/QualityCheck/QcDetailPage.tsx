import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { StickTabsDetailPage } from '@/components/stickTabsDetailPage/StickTabsDetailPage';
import { space } from '@/components/theme';
import type { QcOrder } from '@/services/productordercenter/productQc';
import type { Load } from '@/utils/useLoad';

type Props<Order> = {
  load: Load<Order>;
  /** Stands in for a code that isn't known. */
  title: string;
  /** A `SubjectCard`. */
  header: (order: Order) => ReactNode;
  tabs: (order: Order) => ComponentProps<typeof StickTabsDetailPage>['tabs'];
};

/** A check to read: all its sections below one another. */
export function QcDetailPage<Order extends QcOrder>({ load, title, header, tabs }: Props<Order>) {
  const order = load.data;
  if (!order) {
    return (
      <Layout leftExtra={<BackIcon />} centerExtra={title} scroll={false}>
        <Loaded load={load}>{() => <Empty />}</Loaded>
      </Layout>
    );
  }
  return (
    <StickTabsDetailPage
      mode="base"
      navHeader={order.code || title}
      header={<View style={sides}>{header(order)}</View>}
      tabs={tabs(order).map((tab) => ({
        ...tab,
        component: <View style={sides}>{tab.component}</View>,
      }))}
    />
  );
}

const sides = { paddingHorizontal: space.m };
