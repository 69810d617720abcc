import { router } from 'expo-router';
import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { TabViewProps } from 'react-native-tab-view';

import { getUserId } from '@/components/Avatar/getUserId';
import { CustomTabView } from '@/components/Layout/CustomTabView';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { color, radius, text } from '@/components/theme';

import { Enterprise } from './Enterprise';
import { PersonalSetting } from './PersonalSetting';

const tabs = [
  { key: 'personInfo', title: '个人' },
  { key: 'sampleInfo', title: '企业' },
];

type Tab = (typeof tabs)[number];

const pages: TabViewProps<Tab>['renderScene'] = ({ route }) =>
  route.key === 'personInfo' ? <PersonalSetting /> : <Enterprise />;

const showTab = (index: number) => router.setParams({ currentIndex: String(index) });

/** The user's own account. `currentIndex` is the tab in front, as the address has it. */
export function Setting({ currentIndex }: { currentIndex?: string }) {
  const { width } = useWindowDimensions();
  useEffect(() => {
    getUserId().catch(console.error);
  }, []);
  return (
    <Layout scroll={false} leftExtra={<BackIcon />} centerExtra="个人信息">
      <CustomTabView
        navigationState={{ index: currentIndex === '1' ? 1 : 0, routes: tabs }}
        renderScene={pages}
        renderTabBar={renderTabBar}
        onIndexChange={showTab}
        initialLayout={{ width }}
      />
    </Layout>
  );
}

const renderTabBar: TabViewProps<Tab>['renderTabBar'] = ({ navigationState, jumpTo }) => (
  <View role="tablist" style={styles.bar}>
    {navigationState.routes.map(({ key, title }, index) => {
      const isFocused = index === navigationState.index;
      return (
        <Pressable
          key={key}
          role="tab"
          aria-selected={isFocused}
          onPress={() => jumpTo(key)}
          style={styles.tab}
        >
          <Text style={[text.muted, isFocused && styles.focused]}>{title}</Text>
          {isFocused && <View style={styles.mark} />}
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 44 },
  focused: { fontWeight: 'bold', color: color.primary },
  mark: {
    position: 'absolute',
    bottom: 4,
    width: 24,
    height: 3,
    borderRadius: radius.s,
    backgroundColor: color.primary,
  },
});
