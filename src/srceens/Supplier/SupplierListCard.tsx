import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import type { RowProps } from '@/components/BaseList/ListRow';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { color, panel, space } from '@/components/theme';
import type { SupplierRecord } from '@/services/developecenter/supplier';

import { SupplierHead, SupplierPlace } from './SupplierHead';
import { useReach } from './useReach';

export function SupplierListCard({ listItem }: RowProps<SupplierRecord>) {
  const { callTel, openMap, sheets } = useReach(listItem);
  return (
    <View style={styles.card}>
      <SupplierHead supplier={listItem} empty="-" />
      <View style={styles.foot}>
        <SupplierPlace supplier={listItem} />
        <RoundPicture
          label="拨打电话"
          source={require('../../../assets/phone.png')}
          onPress={callTel}
        />
        <RoundPicture
          label="导航"
          source={require('../../../assets/daohang.png')}
          onPress={openMap}
        />
      </View>
      {sheets}
    </View>
  );
}

type ButtonProps = { label: string; source: ImageSourcePropType; onPress: () => void };

function RoundPicture({ label, source, onPress }: ButtonProps) {
  return (
    <SmallPressable
      role="button"
      aria-label={label}
      hitSlop={{ top: 6, bottom: 6, left: 4, right: 4 }}
      onPress={onPress}
      style={styles.round}
    >
      <Image source={source} style={styles.glyph} />
    </SmallPressable>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, marginBottom: space.s, padding: space.m },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    marginTop: space.s,
    paddingTop: space.s,
    borderTopWidth: 1,
    borderTopColor: color.background,
  },
  round: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: color.background,
  },
  glyph: { width: 16, height: 16 },
});
