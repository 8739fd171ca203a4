import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';
import { useLocation } from '@/core/routing/Router';
import { useOnChange } from '@/core/useOnChange';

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
  /** Scrolls to an element of the page, such as a field that wants to be corrected. */
  reveal: (element?: View | null) => void;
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
  reveal: nothing,
});

export const ScrollContextProvider = ScrollContext.Provider;

/** For a screen that scrolls by itself: it has the whole scroll area, and grows into it with `flex: 1`. */
export function useFullHeight() {
  const context = useContext(ScrollContext);
  const { pathname } = useLocation();

  const enter = useEffectEvent(() => {
    context.disableScroll();
    context.disablePadding();
  });
  const leave = useEffectEvent(() => {
    context.enableScroll();
    context.enablePadding();
  });
  useEffect(() => {
    enter();
    return () => leave();
  }, []);

  const hideFooter = useEffectEvent(() => context.setShowFooter(false));
  // The layout shows its footer at every other path.
  useOnChange(() => {
    const timer = setTimeout(() => hideFooter());
    return () => clearTimeout(timer);
  }, pathname);
}
