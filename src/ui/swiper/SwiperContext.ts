import { createContext } from 'react';

export interface SwiperContextValue {
  slidesCount: number;
  activeSlide: number;
  swipeToNext: () => void;
  swipeToPrev: () => void;
  swipeTo: (index: number) => void;
  /** How long the active slide stays, in milliseconds; 0 until a slide tells. */
  activeSlideDuration: number;
  setActiveSlideDuration: (duration: number) => void;
}

const nothing = () => {};

/** What a swiper's parts share. */
export const SwiperContext = createContext<SwiperContextValue>({
  slidesCount: 0,
  activeSlide: 0,
  swipeToNext: nothing,
  swipeToPrev: nothing,
  swipeTo: nothing,
  activeSlideDuration: 0,
  setActiveSlideDuration: nothing,
});
