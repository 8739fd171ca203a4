import { createContext } from 'react';

export interface SwiperContextValue {
  slidesCount: number;
  activeSlide: number;
  swipeToNext: () => void;
  swipeToPrev: () => void;
  swipeTo: (index: number) => void;
  /** Display time of the active slide, in ms. A slide without a display time leaves the previous value. */
  activeSlideDuration: number;
  setActiveSlideDuration: (duration: number) => void;
  /** Whether the timers are paused, because the player touches the slides or has the keyboard focus there. */
  isPaused: boolean;
}

const noop = () => {};

/** Shared by the parts of a swiper. */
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
