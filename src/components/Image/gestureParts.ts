export { DragSortGrid } from '@/components/DragSort/DragSortGrid';

export { Along } from './Along';
export { Carousel } from './Carousel';
export { GalleryPages } from './GalleryPages';
