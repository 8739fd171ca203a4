import { createContext } from 'react';

export interface SwiperContextValue {
  slidesCount: number;
  activeSlide: number;
  swipeToNext: () => void;
  swipeToPrev: () => void;
  swipeTo: (index: number) => void;
  /** Display time of the active slide, in ms. */
  activeSlideDuration: number;
  setActiveSlideDuration: (duration: number) => void;
  isPaused: boolean;
}

/** Whether the surrounding slide has been the active one. Until then, it needn't load its video. */
export const SlideSeenContext = createContext(true);

const noop = () => {};

export const SwiperContext = createContext<SwiperContextValue>({
  slidesCount: 0,
  activeSlide: 0,
  swipeToNext: noop,
  swipeToPrev: noop,
  swipeTo: noop,
  activeSlideDuration: 0,
  setActiveSlideDuration: noop,
  isPaused: false,
});

/** Display time that `CustomPagination` assumes while `activeSlideDuration` is 0, in ms. */
export const DEFAULT_DURATION = 5000;
