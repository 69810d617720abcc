import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { TextSlot } from '@/components/Layout/TextSlot';
import { color, radius, text } from '@/components/theme';

type Props = { content?: ReactNode };

/** Fills a page or a list that has nothing to show. */
export function Empty({ content = '暂无数据', style }: Props & { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.ground, styles.fill, style]}>
      <View style={styles.box}>
        <Image source={require('../../../assets/empty.png')} style={styles.box} />
        <View style={[styles.message, { bottom: 24 }]}>
          <TextSlot style={styles.text}>{content}</TextSlot>
        </View>
      </View>
    </View>
  );
}

/** Stands in a section that has nothing to show, and is no higher than it must be. */
export function EmptyCompact({ content = '暂无数据' }: Props) {
  return (
    <View style={styles.ground}>
      <Image source={require('../../../assets/empty.png')} style={{ width: 112, height: 102 }} />
      <View style={[styles.message, { bottom: 10 }]}>
        <TextSlot style={styles.text}>{content}</TextSlot>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
  },
  fill: { flexGrow: 1, height: '100%' },
  box: { width: 160, height: 160 },
  message: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  text: { ...text.muted, textAlign: 'center' },
});
