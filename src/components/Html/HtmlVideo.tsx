import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { WebIcon } from '@/components/Icon/Icon';
import { color, radius, space } from '@/components/theme';
import { VideoPlayer } from '@/device/video';

import type { Media } from './types';

type Props = Omit<Media, 'type'> & { maxWidth: number };

/** Nothing of a video is loaded before a tap starts it. */
export function HtmlVideo({ src, width, maxWidth }: Props) {
  const [isPlaying, setPlaying] = useState(false);
  const wanted = width?.isPercentage ? (maxWidth * width.value) / 100 : width?.value;
  const ownWidth = Math.min(wanted ?? maxWidth, maxWidth);
  const size = { width: ownWidth, height: Math.min((ownWidth * 9) / 16, 200) };
  return (
    <View style={[styles.box, size]}>
      {isPlaying ? (
        <VideoPlayer src={src} />
      ) : (
        <Pressable
          role="button"
          aria-label="播放视频"
          onPress={() => setPlaying(true)}
          style={styles.start}
        >
          <WebIcon name="play-circle-fill" size={48} color={color.white} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    marginVertical: space.xs,
    borderRadius: radius.s,
    backgroundColor: '#000000',
    overflow: 'hidden',
  },
  start: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
