import { router } from 'expo-router';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';

import { WebIcon } from '@/components/Icon/Icon';
import { color, space, text } from '@/components/theme';
import { menuStore } from '@/store/menuStore';

import { ModuleTile } from './ModuleTile';
import { openModule } from './openModule';

const openEditor = () => router.push('/menu');

export function IconGrid() {
  const icons = useStore(menuStore, (state) => state.iconList);
  return (
    <>
      <View style={styles.head}>
        <Text style={text.strong}>快捷应用</Text>
        <WebIcon
          name="bianji1"
          size={16}
          color={color.secondary}
          aria-label="设置快捷应用"
          onPress={openEditor}
          style={styles.edit}
        />
      </View>
      <ScrollView
        // An iPhone would take the pull that closes the grid for itself.
        alwaysBounceVertical={false}
        style={styles.scroll}
        contentContainerStyle={styles.tiles}
      >
        {icons.map((module) => (
          <ModuleTile
            key={module.id}
            module={module}
            onPress={() => openModule(module)}
            onLongPress={openEditor}
          />
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // As large as a finger around its glyph.
  edit: { width: 44, marginRight: -14, lineHeight: 44 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.s },
});
