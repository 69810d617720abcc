import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { VirtualList } from '@/components/BaseList/VirtualList';
import { CapsuleButton } from '@/components/Button/CapsuleButton';
import { Empty } from '@/components/Empty/Empty';
import { space } from '@/components/theme';

import { typesOf, type Material } from './material';
import { MaterialCard } from './MaterialCard';
import { MaterialSheet } from './MaterialSheet';

type Props = {
  materials: readonly Material[];
  /** Fills the box that the card and the sheet have for it. */
  renderPicture: (material: Material) => ReactNode;
};

/** A bill of materials: all of it or one type, and each material in a sheet. */
export function MaterialPage({ materials, renderPicture }: Props) {
  const [active, setActive] = useState('all');
  const [chosen, setChosen] = useState<Material>();
  const [isOpen, setOpen] = useState(false);
  const shown = materials.filter(({ typeKey }) => active === 'all' || typeKey === active);
  const types = [{ key: 'all', name: '全部', count: materials.length }, ...typesOf(materials)];
  const open = (material: Material) => {
    setChosen(material);
    setOpen(true);
  };
  if (shown.length === 0) return <Empty />;
  return (
    <View style={styles.page}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.types}
      >
        {types.map(({ key, name, count }) => (
          <CapsuleButton
            key={key}
            title={`${name || '-'}（${count}）`}
            isActive={key === active}
            onPress={() => setActive(key)}
          />
        ))}
      </ScrollView>
      <VirtualList
        // Another type is read from its first material on.
        key={active}
        data={shown}
        keyExtractor={({ id }, index) => id || `key-${index}`}
        renderItem={({ item }) => (
          <MaterialCard material={item} picture={renderPicture(item)} onPress={() => open(item)} />
        )}
        contentContainerStyle={styles.list}
      />
      <MaterialSheet
        visible={isOpen}
        onClose={() => setOpen(false)}
        material={chosen}
        picture={chosen && renderPicture(chosen)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  strip: { flexGrow: 0, flexShrink: 0 },
  types: { gap: space.m, paddingTop: space.s, paddingBottom: space.l, paddingHorizontal: space.m },
  list: { paddingHorizontal: space.m },
});
