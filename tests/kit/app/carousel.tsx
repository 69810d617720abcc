import { Suspense, useRef, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import type { CarouselHandle } from '@/components/Image/Carousel';
import { Carousel } from '@/components/Image/late';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { Fact } from '@/components/Text/Fact';
import { panel, space, text } from '@/components/theme';

const samples = Array.from({ length: 60 }, (_, index) => `样衣 ${index + 1}`);

/** Sixty cards of which the 55th comes first. */
export default function CarouselPage() {
  const { width } = useWindowDimensions();
  const carousel = useRef<CarouselHandle>(null);
  const [rests, setRests] = useState<number[]>([]);
  return (
    <Layout leftExtra={<BackIcon />} centerExtra="评审" scroll={false}>
      <Suspense>
        <Carousel
          ref={carousel}
          data={samples}
          defaultIndex={54}
          pageWidth={width - 48}
          onSnapToItem={(index) => setRests((before) => [...before, index + 1])}
          renderItem={renderSample}
          style={styles.carousel}
        />
      </Suspense>
      <View style={styles.foot}>
        <Fact testID="rests" label="停在: " value={rests.join(' ')} />
        <ButtonWrapper onPress={() => carousel.current?.scrollTo(2)}>第 3 件</ButtonWrapper>
      </View>
    </Layout>
  );
}

const renderSample = ({ item }: { item: string }) => (
  <View style={styles.card}>
    <Text style={text.title}>{item}</Text>
  </View>
);

const styles = StyleSheet.create({
  carousel: { flex: 1 },
  card: { ...panel, flex: 1, margin: space.s, padding: space.m },
  foot: { gap: space.m, padding: space.m },
});
