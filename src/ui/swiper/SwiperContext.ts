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
  /** A finger or the keyboard's focus rests on the slides: their time stands still. */
  isHeld: boolean;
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
  isHeld: false,
});

/** How long a slide takes to fill its segment when none has told its time, in milliseconds. */
export const DEFAULT_DURATION = 5000;
