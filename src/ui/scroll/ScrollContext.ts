import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';
import { useLocation } from '@/core/routing/Router';
import { useEffectOn } from '@/core/useEffectOn';

/** Lets screens control the layout's scroll view, padding and footer. */
export interface ScrollContextValue {
  enableScroll: () => void;
  disableScroll: () => void;
  isScrollEnabled: boolean;
  /** Height of the visible area. 0 until it is measured. */
  scrollViewHeight: number;
  /** Shows or hides the footer until the path changes. */
  setShowFooter: (show: boolean) => void;
  disablePadding: () => void;
  enablePadding: () => void;
  scrollToElement: (element?: View | null) => void;
}

const noop = () => {};

export const ScrollContext = createContext<ScrollContextValue>({
  enableScroll: noop,
  disableScroll: noop,
  isScrollEnabled: true,
  scrollViewHeight: 0,
  setShowFooter: noop,
  disablePadding: noop,
  enablePadding: noop,
  scrollToElement: noop,
});

export const ScrollContextProvider = ScrollContext.Provider;

/** For screens that scroll by themselves: disables the layout's scroll view, padding and footer. */
export function useFullHeight() {
  const context = useContext(ScrollContext);
  const { pathname } = useLocation();

  const turnOffScrolling = useEffectEvent(() => {
    context.disableScroll();
    context.disablePadding();
  });
  const turnOnScrolling = useEffectEvent(() => {
    context.enableScroll();
    context.enablePadding();
  });
  useEffect(() => {
    turnOffScrolling();
    return () => turnOnScrolling();
  }, []);

  const hideFooter = useEffectEvent(() => context.setShowFooter(false));
  // The layout shows the footer again on each new path. The timer runs after that.
  useEffectOn(() => {
    const timer = setTimeout(() => hideFooter());
    return () => clearTimeout(timer);
  }, pathname);
}
