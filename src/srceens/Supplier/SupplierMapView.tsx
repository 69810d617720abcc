import { sortBy } from 'es-toolkit';
import { Suspense, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import type { CarouselHandle } from '@/components/Image/Carousel';
import { Carousel } from '@/components/Image/late';
import { color, panel, radius, space, text } from '@/components/theme';
import type { Position } from '@/device/location';
import { StreetMap, type MapHandle } from '@/device/map';
import type { SupplierRecord } from '@/services/developecenter/supplier';

import { officePosition } from './office';
import { SupplierMapCard } from './SupplierMapCard';

const beijing = { latitude: 39.91095, longitude: 116.37296 };

type Props = {
  mapItem: SupplierRecord[];
  /** Where the phone was when the page opened. */
  position: Position | null;
};

/** The suppliers around the phone: as markers, and as cards to swipe through. The nearest comes first. */
export default function SupplierMapView({ mapItem, position }: Props) {
  const suppliers = sortBy(
    mapItem.filter(({ distince }) => distince),
    [({ distince }) => Number(distince)],
  );
  const [selected, setSelected] = useState(0);
  const map = useRef<MapHandle>(null);
  const cards = useRef<CarouselHandle>(null);
  const own = useRef(position);

  const moveTo = (place: Position | null) => {
    if (place) void map.current?.moveTo(place, 16, 100);
  };
  const follow = useEffectEvent(() => {
    const supplier = suppliers[selected];
    moveTo(supplier ? officePosition(supplier) : null);
  });
  useEffect(() => follow(), [selected]);

  const nearest = suppliers[0] ? officePosition(suppliers[0]) : null;
  return (
    <View style={styles.page}>
      <StreetMap
        ref={map}
        start={{ position: nearest ?? position ?? beijing, zoom: 14 }}
        markers={suppliers.flatMap((supplier, index) => {
          const place = officePosition(supplier);
          if (!place) return [];
          const { id, supplierName: name } = supplier;
          const shownName = index === selected ? name : null;
          const tip = shownName ? 48 : 32;
          const height = shownName ? tip + text.small.lineHeight : tip;
          const pin = <Pin size={tip} name={shownName} />;
          return { id, name, position: place, height, tip, children: pin };
        })}
        onMarkerPress={(id) => {
          const index = suppliers.findIndex((supplier) => supplier.id === id);
          setSelected(index);
          // Its card has the telephone and the way there.
          cards.current?.scrollTo(index);
        }}
        onOwnPosition={(place) => {
          own.current = place;
        }}
      />
      <View style={styles.foot}>
        <Pressable
          role="button"
          aria-label="我的位置"
          onPress={() => moveTo(own.current)}
          style={styles.locate}
        >
          <Image source={require('../../../assets/back.png')} style={styles.locateGlyph} />
        </Pressable>
        <Suspense fallback={<View style={styles.cards} />}>
          <Carousel
            ref={cards}
            data={suppliers}
            keyExtractor={({ id }) => id}
            renderItem={drawCard}
            defaultIndex={selected}
            duration={500}
            onSnapToItem={setSelected}
            style={styles.cards}
          />
        </Suspense>
      </View>
    </View>
  );
}

const drawCard = ({ item }: { item: SupplierRecord }) => <SupplierMapCard supplier={item} />;

/** The selected one is larger and has its name below. */
function Pin({ size, name }: { size: number; name?: string | null }) {
  return (
    <View style={styles.pin}>
      <Image
        source={require('../../../assets/mapicon2.png')}
        style={{ width: size, height: size }}
      />
      <Image
        source={require('../../../assets/mapicon1.png')}
        style={[styles.mark, { top: size / 8, width: size / 2, height: size / 2 }]}
      />
      {name && (
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  pin: { alignItems: 'center' },
  mark: { position: 'absolute' },
  name: {
    ...text.small,
    maxWidth: 160,
    paddingHorizontal: space.xs,
    borderRadius: radius.s,
    backgroundColor: color.white,
  },
  foot: { position: 'absolute', right: space.m, bottom: space.m, left: space.m, gap: space.s },
  locate: {
    ...panel,
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: radius.m,
  },
  locateGlyph: { width: 24, height: 24 },
  cards: { height: 212 },
});
