import type { SyntheticEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { askLater } from './lost';
import type * as phone from './picture';

/** The browser's own picture. */
export const PictureView: typeof phone.PictureView = ({
  source,
  alt = '',
  contentFit,
  blurRadius,
  onLoad,
  style,
}) => {
  const address = typeof source === 'object' ? source.uri : String(source);
  return (
    <View style={[styles.box, style]}>
      <img
        // Without it, the picture before would stay until the next one is there.
        key={address}
        src={address}
        alt={alt}
        decoding="async"
        draggable={false}
        onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) =>
          onLoad?.({ source: { width, height } })
        }
        onError={lose}
        style={{
          ...fill,
          objectFit: contentFit,
          filter: blurRadius ? `blur(${blurRadius}px)` : '',
        }}
      />
    </View>
  );
};

/** A picture that can't be had leaves its box empty: some browsers draw a broken one. */
function lose({ currentTarget: picture }: SyntheticEvent<HTMLImageElement>) {
  picture.style.visibility = 'hidden';
  const losses = Number(picture.dataset.losses ?? 0);
  picture.dataset.losses = String(losses + 1);
  askLater(() => {
    if (!picture.isConnected) return;
    picture.style.visibility = '';
    const { src } = picture;
    picture.src = src;
  }, losses);
}

const fill = { width: '100%', height: '100%' } as const;
const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
