import { isNil } from 'es-toolkit';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { color, space, text } from '@/components/theme';
import { toFixedNumber } from '@/utils/amount';

const size = 14;

/** A score as stars, of which any fraction gives half a one, and as a rounded number. */
export function StarWrapper({ score }: { score?: number | null }) {
  const value = Number(score) || 0;
  const full = Math.floor(value);
  return (
    <View style={styles.row}>
      {[0, 1, 2, 3, 4].map((place) =>
        place === full && value > full ? (
          <Image
            key={place}
            source={require('../../../assets/banxing.png')}
            style={{ width: size, height: size }}
          />
        ) : (
          <Icon
            key={place}
            name="shoucang-2"
            size={size}
            color={place < full ? color.warning : color.faint}
          />
        ),
      )}
      <Text numberOfLines={1} style={styles.number}>
        {!isNil(score) && toFixedNumber(score, 1)}分
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  number: { ...text.note, marginLeft: space.xs },
});
