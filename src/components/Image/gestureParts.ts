export { Carousel } from './Carousel';
export { GalleryPages } from './GalleryPages';
