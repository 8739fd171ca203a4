import { createContext } from 'react';

export interface SwiperContextValue {
  slidesCount: number;
  activeSlide: number;
  swipeToNext: () => void;
  swipeToPrev: () => void;
  swipeTo: (index: number) => void;
  /** Display time of the active slide, in ms. 0 if it has none. */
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

/** Time in which `CustomPagination` fills the segment of a slide without a display time, in ms. */
export const DEFAULT_DURATION = 5000;
