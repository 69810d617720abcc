export { CarouselDemo as default } from '@/srceens/Manage/CarouselDemo';
