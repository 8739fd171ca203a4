export { SwiperFlatList } from './SwiperFlatList';
