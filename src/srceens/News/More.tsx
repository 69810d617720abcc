import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SmallPressable } from '@/components/Button/SmallPressable';
import { Icon } from '@/components/Icon/Icon';
import { CustomTabView } from '@/components/Layout/CustomTabView';
import { Layout } from '@/components/Layout/Layout';
import { PageTitle } from '@/components/Layout/PageTitle';
import { Tabs } from '@/components/stickTabsDetailPage/Tabs';
import { color, space } from '@/components/theme';

import { NoticeList } from './NoticeList';
import { useNoticeTypes } from './useNoticeTypes';

const all = { key: 'all', title: '全部' };

/** What the platform has to tell, by kinds. */
export function More() {
  const types = useNoticeTypes();
  const [active, setActive] = useState(all.key);
  const shownTypes = types.filter(({ show, total }) => show && total);
  const routes = [
    all,
    ...shownTypes.map(({ typeId, typeName }) => ({ key: typeId, title: typeName ?? '' })),
  ];
  const index = routes.findIndex(({ key }) => key === active);
  // The user has just hidden the type whose notices were shown.
  if (index < 0) setActive(all.key);

  return (
    <Layout
      transparentBack
      scroll={false}
      leftExtra={<PageTitle>新闻资讯</PageTitle>}
      leftStyle={styles.left}
    >
      <CustomTabView
        navigationState={{ index: Math.max(index, 0), routes }}
        renderScene={({ route }) => <NoticeList type={route.key} isActive={route.key === active} />}
        renderTabBar={({ jumpTo }) => (
          <View style={styles.bar}>
            <View style={styles.tabs}>
              <Tabs data={routes} activeIndex={Math.max(index, 0)} onPress={jumpTo} />
            </View>
            <SmallPressable
              role="button"
              aria-label="栏目管理"
              hitSlop={2}
              onPress={() => router.push('/menu/notice')}
              style={styles.columns}
            >
              <Icon name="a-tongyongaPcaidan" size={20} color={color.secondary} />
            </SmallPressable>
          </View>
        )}
        onIndexChange={(next) => setActive(routes[next].key)}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({
  left: { width: 100 },
  bar: { flexDirection: 'row', marginBottom: space.s },
  tabs: { flex: 1 },
  columns: { width: 48, height: 40, alignItems: 'center', justifyContent: 'center' },
});
