import { ScrollView, StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { radius, space } from '@/components/theme';
import type { MenuModule } from '@/store/menuStore';
import { useMenus } from '@/store/useMenus';

import { ModuleTile } from './ModuleTile';
import { openModule } from './openModule';
import { SystemTabs } from './SystemTabs';

/** Everything that the user may open, by system. */
export function ApplyModuleTabs() {
  return (
    <Loaded load={useMenus('menuList')}>
      {(systems) => (
        <SystemTabs systems={systems}>{(modules) => <ApplyTabsItem list={modules} />}</SystemTabs>
      )}
    </Loaded>
  );
}

function ApplyTabsItem({ list }: { list: MenuModule[] }) {
  if (list.length === 0) {
    return (
      <View style={styles.empty}>
        <Empty />
      </View>
    );
  }
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
      {list.map((group, index) => (
        <Card key={group.id || index} title={group.moduleName}>
          <View style={styles.tiles}>
            {group.children?.map((module, place) => (
              <ModuleTile
                key={module.id || place}
                module={module}
                onPress={() => openModule(module)}
              />
            ))}
          </View>
        </Card>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  empty: { height: 200, margin: space.m, borderRadius: radius.l, overflow: 'hidden' },
  list: { padding: space.m },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.s, paddingBottom: space.s },
});
