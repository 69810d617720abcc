import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { pressedIf } from '@/components/Button/pressedIf';
import { VirtualList, type VirtualListHandle } from '@/components/BaseList/VirtualList';
import { Empty } from '@/components/Empty/Empty';
import { color, radius, space } from '@/components/theme';

import { ColourPicture } from './ColourPicture';
import { groupInSight, type SkuColourGroup } from './colourGroups';
import { ColourSkus, heightOf } from './ColourSkus';

/** The SKUs colour by colour, beside a rail of the colours that leads through them. */
export function SampleArchiveSkuDetail({ data }: { data: SkuColourGroup[] }) {
  const list = useRef<VirtualListHandle<SkuColourGroup>>(null);
  const [active, setActive] = useState(0);
  /** From the tap on a colour to the next touch of the list, that colour stays marked. */
  const isHeld = useRef(false);
  const release = () => {
    isHeld.current = false;
  };

  const tops = [0];
  for (const group of data) tops.push(tops[tops.length - 1] + heightOf(group));

  const show = (index: number) => {
    isHeld.current = true;
    setActive(index);
    list.current?.scrollToIndex({ index });
  };
  if (data.length === 0) return <Empty />;
  return (
    <View style={styles.columns}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.rail}
        contentContainerStyle={styles.tiles}
      >
        {data.map((colour, index) => (
          <Pressable
            key={colour.id}
            role="button"
            aria-label={colour.colorName}
            {...pressedIf(index === active)}
            onPress={() => show(index)}
          >
            <ColourPicture
              colour={colour}
              size={64}
              style={index === active ? styles.active : undefined}
            />
          </Pressable>
        ))}
      </ScrollView>
      <View style={styles.list} onTouchStart={release} {...{ onWheel: release }}>
        <VirtualList
          ref={list}
          data={data}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <ColourSkus colour={item} />}
          getItemLayout={(_, index) => ({
            index,
            offset: tops[index],
            length: tops[index + 1] - tops[index],
          })}
          onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
            if (isHeld.current) return;
            const end = contentSize.height - layoutMeasurement.height;
            setActive(groupInSight(tops.slice(0, -1), { offset: contentOffset.y, end }));
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row', gap: space.l, paddingHorizontal: space.m },
  rail: { flexGrow: 0, width: 64 },
  tiles: { gap: space.m, paddingBottom: space.m },
  active: { borderColor: color.primary },
  list: { flex: 1, overflow: 'hidden', borderTopLeftRadius: radius.m },
});
