export { DragSortGrid } from '@/components/DragSort/DragSortGrid';

export { Carousel } from './Carousel';
export { GalleryPages } from './GalleryPages';
