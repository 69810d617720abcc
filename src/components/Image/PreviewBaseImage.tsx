import { useRef } from 'react';
import { Pressable } from 'react-native';

import { BaseImage, type BaseImageProps } from './BaseImage';
import { getSource } from './source';
import { SwiperModal, type SwiperModalHandle } from './SwiperModal';

/** A picture that a tap shows on the whole screen. */
export function PreviewBaseImage(props: BaseImageProps) {
  const gallery = useRef<SwiperModalHandle>(null);
  return (
    <>
      <Pressable
        role="button"
        aria-label="查看图片"
        onPress={() => gallery.current?.open(0)}
        style={({ pressed }) => pressed && { opacity: 0.6 }}
      >
        <BaseImage {...props} />
      </Pressable>
      <SwiperModal ref={gallery} maskClosable data={[{ url: getSource(props), id: '1' }]} />
    </>
  );
}
