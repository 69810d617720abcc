import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';

import { Card } from '@/components/Card/Card';
import { DragSort } from '@/components/DragSort/DragSort';
import { Empty } from '@/components/Empty/Empty';
import { Icon } from '@/components/Icon/Icon';
import { color, radius, space, text } from '@/components/theme';
import { menuStore, type MenuModule } from '@/store/menuStore';

import { ModuleTile } from './ModuleTile';
import { SystemTabs } from './SystemTabs';

const setChosen = (editMenuList: MenuModule[]) => menuStore.setState({ editMenuList });

/** Above the chosen apps, to be dragged and removed; below all others, to be added. */
export function SortMenu() {
  const chosen = useStore(menuStore, (state) => state.editMenuList);
  const systems = useStore(menuStore, (state) => state.menuList);
  const [isDragging, setDragging] = useState(false);
  return (
    <>
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEnabled={!isDragging}
        style={styles.chosen}
      >
        <Card title="首页应用" isEmpty={chosen.length === 0}>
          <View style={styles.grid}>
            <DragSort
              data={chosen}
              columns={5}
              nameOf={({ moduleName }) => moduleName}
              renderItem={(module) => <ModuleTile module={module} width="100%" />}
              onSort={setChosen}
              onDragging={setDragging}
              onRemove={({ id }) => setChosen(chosen.filter((module) => module.id !== id))}
            />
          </View>
        </Card>
      </ScrollView>
      <View style={styles.catalogue}>
        <SystemTabs systems={systems}>
          {(modules) => (
            <SortMenuTabsItem
              list={modules}
              chosen={chosen}
              addItem={(module) => setChosen([...chosen, module])}
            />
          )}
        </SystemTabs>
      </View>
    </>
  );
}

type ItemProps = {
  list: MenuModule[];
  chosen: MenuModule[];
  addItem: (module: MenuModule) => void;
};

function SortMenuTabsItem({ list, chosen, addItem }: ItemProps) {
  if (list.length === 0) {
    return (
      <View style={styles.empty}>
        <Empty />
      </View>
    );
  }
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {list.map((group) => (
        <View key={group.id}>
          <Text style={styles.group}>{group.moduleName}</Text>
          <View style={styles.tiles}>
            {group.children?.map((module) =>
              chosen.some(({ id }) => id === module.id) ? (
                <ModuleTile key={module.id} module={module} />
              ) : (
                <ModuleTile
                  key={module.id}
                  module={module}
                  aria-label={`添加${module.moduleName ?? ''}`}
                  onPress={() => addItem(module)}
                >
                  <Icon name="jia" size={17} color={color.primary} style={styles.add} />
                </ModuleTile>
              ),
            )}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  chosen: { flexGrow: 0, flexShrink: 1, maxHeight: '55%', marginHorizontal: space.m },
  grid: { paddingBottom: space.m },
  catalogue: {
    flex: 1,
    marginHorizontal: space.m,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    backgroundColor: color.white,
    overflow: 'hidden',
  },
  empty: { height: 250 },
  list: { paddingHorizontal: space.m, paddingBottom: space.xl },
  group: { ...text.strong, marginVertical: space.s },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  add: { position: 'absolute', top: 0, right: 0 },
});
