export { CustomPagination } from './CustomPagination';
export { Swiper, type SwiperProps } from './Swiper';
export { SwiperContext, type SwiperContextValue } from './SwiperContext';
export { SwiperSlide, type SwiperSlideProps } from './SwiperSlide';
