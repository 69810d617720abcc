import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { SmallPressable } from '@/components/Button/SmallPressable';
import { Icon } from '@/components/Icon/Icon';
import { color, text } from '@/components/theme';

import { LogisticsModal, type Parcel } from './LogisticsModal';

/** The number of a parcel, which opens its way: `<ParcelNumber parcel={record} />`. */
export function ParcelNumber({ parcel }: { parcel: Parcel }) {
  const [tracked, setTracked] = useState<Parcel | null>(null);
  if (!parcel.expressNumber) return <Text style={text.small}>-</Text>;
  return (
    <>
      <SmallPressable role="button" onPress={() => setTracked(parcel)} style={styles.number}>
        <Text style={[text.small, styles.text]}>{parcel.expressNumber}</Text>
        <Icon name="youlayou" size={12} color={color.secondary} />
      </SmallPressable>
      <LogisticsModal parcel={tracked} onClose={() => setTracked(null)} />
    </>
  );
}

const styles = StyleSheet.create({
  number: { flexDirection: 'row', alignItems: 'center' },
  // A number may be one long word.
  text: { flexShrink: 1, minWidth: 0 },
});
