export { SwiperFlatList } from './SwiperFlatList';
export { useScrollRest } from './useScrollRest';
