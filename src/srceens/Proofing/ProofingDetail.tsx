import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { BackIcon } from '@/components/Layout/BackIcon';
import { CustomTabView } from '@/components/Layout/CustomTabView';
import { Layout } from '@/components/Layout/Layout';
import { Tabs } from '@/components/stickTabsDetailPage/Tabs';
import { space, text } from '@/components/theme';

import { tabs } from './tabs';

/** One proofing order. Each tab loads its own part of it when it is first shown. */
export function ProofingDetail({ proofingOrderId }: { proofingOrderId: string }) {
  const { width } = useWindowDimensions();
  const [index, setIndex] = useState(0);
  return (
    <Layout
      leftExtra={<BackIcon />}
      centerExtra={
        <Text role="heading" style={text.title}>
          打样单详情
        </Text>
      }
      scroll={false}
    >
      <CustomTabView
        navigationState={{ index, routes: tabs }}
        renderScene={({ route: { component: Tab } }) => <Tab proofingOrderId={proofingOrderId} />}
        renderTabBar={({ jumpTo }) => (
          <View style={styles.tabs}>
            <Tabs data={tabs} activeIndex={index} onPress={jumpTo} />
          </View>
        )}
        onIndexChange={setIndex}
        initialLayout={{ width }}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({
  tabs: { marginBottom: space.s },
});
