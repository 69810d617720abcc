import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { GalleryEntry } from '@/components/Image/galleryStore';
import { Swiper } from '@/components/Image/Swiper';

/** The pictures of a sample at the top of its page. They change by themselves. */
export function SamplePictures({ list }: { list: GalleryEntry[] }) {
  const { top } = useSafeAreaInsets();
  return (
    <View>
      <Swiper
        data={list}
        autoplay
        autoplayInterval={2000}
        loop={list.length > 1}
        blurType="image"
        enableModalView
      />
      {/* Lets touches through to the pictures. On Android, only React Native's own views can do that. */}
      <View style={[styles.shade, { height: top + 88 }]}>
        <LinearGradient
          colors={['rgba(19, 21, 35, 0.65)', 'transparent']}
          style={StyleSheet.absoluteFill}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The way back and the status bar stand on it.
  shade: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
