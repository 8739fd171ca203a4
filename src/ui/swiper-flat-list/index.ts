export { SwiperFlatList, type SwiperFlatListProps } from './SwiperFlatList';
export { useScrollRest } from './useScrollRest';
