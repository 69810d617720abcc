import { Suspense, useId, useImperativeHandle, type Ref } from 'react';
import { useStore } from 'zustand';

import { DarkWindow } from './DarkWindow';
import { galleryStore, type GalleryEntry } from './galleryStore';
import { GalleryPages } from './late';

export type SwiperModalHandle = {
  /** Shows the pictures that `data` holds now, beginning with this one. */
  open: (index: number) => void;
  hide: () => void;
};

type Props = {
  ref: Ref<SwiperModalHandle>;
  data: readonly GalleryEntry[];
  /** Whether a tap beside the picture closes the gallery. */
  maskClosable?: boolean;
};

/** The full-screen gallery. Nothing of it is drawn or loaded until it is opened. */
export function SwiperModal({ ref, data, maskClosable = false }: Props) {
  const id = useId();
  const isOpen = useStore(galleryStore, ({ opener }) => opener === id);
  const hide = () => galleryStore.setState({ opener: null });
  useImperativeHandle(ref, () => ({
    open: (index) => galleryStore.setState({ opener: id, data, initialIndex: index }),
    hide,
  }));
  return (
    <DarkWindow label="图片" visible={isOpen} onClose={hide} maskClosable={maskClosable}>
      <Suspense>
        <GalleryPages onPressBeside={maskClosable ? hide : undefined} />
      </Suspense>
    </DarkWindow>
  );
}
