import { lazy } from 'react';

import { insist } from '@/device/lost';

/**
 * What moves with the fingers needs large libraries, so it is loaded when it is first shown. It comes
 * in one piece: what two such pieces share would be loaded at the start, in the browser. Until it is
 * there, the picture itself or the gallery's black ground is shown.
 */
const load = () => insist(() => import('./gestureParts'));

export const GalleryPages = lazy(async () => ({ default: (await load()).GalleryPages }));
export const Along = lazy(async () => ({ default: (await load()).Along }));
const LateGrid = lazy(async () => ({ default: (await load()).DragSortGrid }));
const LateCarousel = lazy(async () => ({ default: (await load()).Carousel }));
// `lazy` loses the type parameters of these two components.
export const DragSortGrid = LateGrid as unknown as typeof import('./gestureParts').DragSortGrid;
export const Carousel = LateCarousel as unknown as typeof import('./gestureParts').Carousel;
