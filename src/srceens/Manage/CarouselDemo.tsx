import { Suspense } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { Carousel } from '@/components/Image/late';
import { color } from '@/components/theme';

const slides = [0, 1, 2, 3, 4, 5].map((id) => ({ id }));

/** Shows how the carousel moves. Only its address leads here. */
export function CarouselDemo() {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.page}>
      <Suspense>
        <Carousel
          loop
          autoplay
          duration={1000}
          data={slides}
          style={{ width, height: width / 2 }}
          renderItem={({ item }) => (
            <View style={styles.slide}>
              <Text style={styles.number}>{item.id}</Text>
            </View>
          )}
          onSnapToItem={(index) => console.log('current index:', index)}
        />
      </Suspense>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  slide: { flex: 1, justifyContent: 'center', borderWidth: 1 },
  number: { fontSize: 30, color: color.text, textAlign: 'center' },
});
