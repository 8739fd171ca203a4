import { createContext } from 'react';

/** How a full-height screen (sportsbook, support chat) takes over the layout's scroll area. */
export interface ScrollContextValue {
  enableScroll: () => void;
  disableScroll: () => void;
  isScrollEnabled: boolean;
  /** Measured height of the scroll area; 0 until it is known. */
  scrollViewHeight: number;
  /** Holds until the next change of path. */
  setShowFooter: (show: boolean) => void;
  disablePadding: () => void;
  enablePadding: () => void;
}

const nothing = () => {};

export const ScrollContext = createContext<ScrollContextValue>({
  enableScroll: nothing,
  disableScroll: nothing,
  isScrollEnabled: true,
  scrollViewHeight: 0,
  setShowFooter: nothing,
  disablePadding: nothing,
  enablePadding: nothing,
});

export const ScrollContextProvider = ScrollContext.Provider;
