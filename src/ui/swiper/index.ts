export type { CarouselHandle } from './Carousel';
export { CustomPagination } from './CustomPagination';
export { Swiper, type SwiperProps } from './Swiper';
export { SwiperArrow } from './SwiperArrow';
export { DEFAULT_DURATION, SwiperContext } from './SwiperContext';
export { SwiperFlatList } from './SwiperFlatList';
export { SwiperPagination } from './SwiperPagination';
export { SwiperSlide } from './SwiperSlide';
