import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { pressedIf } from '@/components/Button/pressedIf';
import { Card } from '@/components/Card/Card';
import { BaseImage } from '@/components/Image/BaseImage';
import { color, radius, space, text } from '@/components/theme';
import type { PackageTechnologyImageDetail } from '@/services/oms/informationPackage';

import { Paragraphs } from './Paragraphs';
import { readRichText } from './richText';

export type MarkedPicture = {
  url?: string | null;
  markers?: readonly PackageTechnologyImageDetail[] | null;
};

type Props = { data: readonly MarkedPicture[]; cardStyle?: StyleProp<ViewStyle> };

/** Pictures with numbered points, and below them what the points of the active picture say. */
export function InstructionPicture({ data, cardStyle }: Props) {
  const [active, setActive] = useState(0);
  const [described, setDescribed] = useState(0);
  const activate = (index: number) => {
    setActive(index);
    // Past the last picture none is active, and the last texts stay readable.
    if (data[index]) setDescribed(index);
  };
  // How far the strip is scrolled until the next picture is active, well before that reaches the left edge.
  const step = data.length > 2 ? 140 : 60;
  const texts = (data[described]?.markers ?? []).map((marker) =>
    readRichText(marker.technologyDescription),
  );
  return (
    <Card
      title="图片工艺"
      hasSetCollapsed={false}
      // A picture that was never chosen may be stored all the same.
      isEmpty={data.every(({ url, markers }) => !url && !markers?.length)}
      cardStyle={[styles.card, cardStyle]}
    >
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => activate(Math.floor(nativeEvent.contentOffset.x / step))}
      >
        {data.map(({ url, markers }, index) => (
          <Pressable
            key={index}
            role="button"
            aria-label={`工艺图${index + 1}`}
            {...pressedIf(index === active)}
            onPress={() => activate(index)}
            style={[styles.tile, index !== active && styles.passive]}
          >
            <BaseImage url={url} contentFit="cover" style={styles.picture} />
            {index === active &&
              markers?.map(({ imageX, imageY }, place) => (
                <View key={place} style={[styles.marker, { left: imageX - 12, top: imageY - 10 }]}>
                  <Text style={styles.number}>{place + 1}</Text>
                </View>
              ))}
          </Pressable>
        ))}
      </ScrollView>
      {texts.map((desc, index) => (
        <View key={index} style={[styles.row, index > 0 && styles.line]}>
          <Text style={styles.place}>{index + 1}</Text>
          <View style={styles.desc}>
            <Paragraphs desc={desc} />
          </View>
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: space.m, padding: 14 },
  tile: {
    width: 208,
    height: 208,
    marginRight: space.s,
    marginBottom: space.m,
    borderRadius: radius.m,
    overflow: 'hidden',
  },
  passive: { opacity: 0.25 },
  picture: { width: 208, height: 208 },
  marker: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderWidth: 1,
    borderColor: color.text,
    borderRadius: 12,
    backgroundColor: color.white,
  },
  number: { ...text.small, lineHeight: 16 },
  row: { flexDirection: 'row', gap: space.m, paddingVertical: space.s },
  line: { borderTopWidth: 1, borderTopColor: color.background },
  place: { ...text.small, width: 24, textAlign: 'center' },
  desc: { flex: 1 },
});
