import { useImperativeHandle, useRef, type Ref } from 'react';

import { Pressable } from '@/components/Button/Pressable';

import { BaseImage, type BaseImageProps } from './BaseImage';
import { getSource } from './source';
import { SwiperModal, type SwiperModalHandle } from './SwiperModal';

export type PreviewHandle = { open: () => void };

/** A picture that a tap shows on the whole screen. */
export function PreviewBaseImage({ ref, ...props }: BaseImageProps & { ref?: Ref<PreviewHandle> }) {
  const gallery = useRef<SwiperModalHandle>(null);
  const open = () => gallery.current?.open(0);
  // The box may hold a small copy of it.
  const whole = getSource({ ...props, useOriginImage: true });
  useImperativeHandle(ref, () => ({ open }));
  return (
    <>
      <Pressable
        role="button"
        aria-label="查看图片"
        onPress={open}
        style={({ pressed }) => pressed && { opacity: 0.6 }}
      >
        <BaseImage {...props} />
      </Pressable>
      <SwiperModal ref={gallery} maskClosable data={[{ url: whole, id: '1' }]} />
    </>
  );
}
