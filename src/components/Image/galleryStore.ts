import { createStore } from 'zustand/vanilla';

import type { Picture } from './source';

export type GalleryEntry = { url?: Picture | null; id?: string | number | null };

type Gallery = {
  /** The `SwiperModal` whose window is open. There is one for the whole app. */
  opener: string | null;
  data: readonly GalleryEntry[];
  initialIndex: number;
};

export const galleryStore = createStore<Gallery>(() => ({
  opener: null,
  data: [],
  initialIndex: 0,
}));
