export type { CarouselHandle } from './Carousel';
export { CustomPagination } from './CustomPagination';
export { Swiper, type SwiperProps } from './Swiper';
export { SwiperArrow, type SwiperArrowProps } from './SwiperArrow';
export { DEFAULT_DURATION, SwiperContext, type SwiperContextValue } from './SwiperContext';
export { SwiperPagination, type SwiperPaginationProps } from './SwiperPagination';
export { SwiperSlide, type SwiperSlideProps } from './SwiperSlide';
