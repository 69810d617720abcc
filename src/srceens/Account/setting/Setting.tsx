import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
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

/** The user's own account. `currentIndex` is the tab that an address asks for. */
export function Setting({ currentIndex }: { currentIndex?: string }) {
  const [index, setIndex] = useState(currentIndex === '1' ? 1 : 0);
  return (
    <Layout scroll={false} leftExtra={<BackIcon />} centerExtra="个人信息">
      <CustomTabView
        navigationState={{ index, routes: tabs }}
        renderScene={({ route }) =>
          route.key === 'personInfo' ? <PersonalSetting /> : <Enterprise />
        }
        renderTabBar={({ jumpTo }) => (
          <View role="tablist" style={styles.bar}>
            {tabs.map(({ key, title }, place) => {
              const isOpen = place === index;
              return (
                <Pressable
                  key={key}
                  role="tab"
                  aria-selected={isOpen}
                  tabIndex={isOpen ? 0 : -1}
                  onPress={() => jumpTo(key)}
                  style={styles.tab}
                >
                  <Text style={[text.muted, isOpen && styles.focused]}>{title}</Text>
                  {isOpen && <View style={styles.mark} />}
                </Pressable>
              );
            })}
          </View>
        )}
        onIndexChange={setIndex}
      />
    </Layout>
  );
}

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
