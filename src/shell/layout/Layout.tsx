import type { Location } from 'history';
import { type ReactNode, Suspense, startTransition, useDeferredValue, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSelector } from 'react-redux';
import { lateComponent } from '@/app/loadAfterStart';
import { useIsPlaying } from '@/core/routing/hooks';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';
import { useEffectOn } from '@/core/useEffectOn';
import { useFocusRecovery } from '@/platform/focusRecovery';
import { useKeyboardHeight } from '@/platform/keyboard';
import { LayoutHeader } from '@/shell/header';
import { TabBar } from '@/shell/tab-bar';
import { ErrorBoundary } from '@/ui/feedback';
import { useHiddenBehindModalProps } from '@/ui/layers';
import { getContent, PageScrollContext } from '@/ui/scroll/PageScroll';
import { RenderWhenNear } from '@/ui/scroll/RenderWhenNear';
import { ScrollContextProvider, type ScrollContextValue } from '@/ui/scroll/ScrollContext';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { RequiredForms } from './checks/RequiredForms';
import { DEFAULT_PADDING, HEADER_HEIGHT, TABBAR_HEIGHT_B2B1, TABBAR_HEIGHT_B2B2 } from './constants';
import { usePageScroll } from './usePageScroll';

const Footer = lateComponent('Footer');
const StartUpChecks = lateComponent('StartUpChecks', { canWait: true });

/** Time for the layout to settle before the scroll area's height is read, in ms. */
const MEASURE_DELAY = 1_000;
const REVEAL_MARGIN = 16;

interface LayoutProps {
  /** The location of the shown page, which differs from the current one while the next page loads. */
  location: Location;
  children: ReactNode;
}

export function Layout({ location, children }: LayoutProps) {
  const themed = useStylesTheme(getStylesTheme);
  const version = useSelector(getLayoutVersionSelector);

  useFocusRecovery();
  const withBars = !useIsPlaying();
  const [isSubmenuOpen, setSubmenuOpen] = useState(false);
  const tabBarHeight = version === ELayoutVersion.B2B1 ? TABBAR_HEIGHT_B2B1 : TABBAR_HEIGHT_B2B2;
  // The keyboard covers the tab bar. On iOS `useKeyboardHeight` is 0: the scroll view adjusts its insets instead.
  const marginBottom = Math.max(useKeyboardHeight(), withBars ? tabBarHeight : 0);
  // Keeps the footer below the window, to avoid a layout shift when a page has loaded.
  const pageHeight = useWindowDimensions().height - HEADER_HEIGHT - tabBarHeight;
  const { scrollViewProps, visibleArea, pageScroll, padding, hasFooter, scrollContext } = useScrollArea(
    withBars,
    location,
  );

  return (
    <View {...useHiddenBehindModalProps()} style={[stylesBase.main, themed.main]}>
      <RequiredForms />
      <Suspense>
        <StartUpChecks />
      </Suspense>
      <View aria-hidden={isSubmenuOpen} style={stylesBase.container}>
        {withBars && <LayoutHeader />}
        <ErrorBoundary>
          <View ref={visibleArea} testID="page-area" style={[stylesBase.container, { marginBottom }]}>
            <ScrollContextProvider value={scrollContext}>
              <ScrollView
                {...scrollViewProps}
                style={withBars && scrollPadding}
                // Pads the content, not the scroll area itself, which would clip shadows at its edges.
                contentContainerStyle={[stylesBase.scroll, withBars && { paddingHorizontal: padding }]}
                keyboardShouldPersistTaps="handled"
                automaticallyAdjustKeyboardInsets
                scrollsChildToFocus={!isCashier(location.pathname)}
                showsVerticalScrollIndicator={false}
              >
                <PageScrollContext value={pageScroll}>
                  {/* Inside the scroll view, so that keys scroll the page while this has the focus. */}
                  <View role="main" tabIndex={-1} style={[stylesBase.page, hasFooter && { minHeight: pageHeight }]}>
                    {children}
                  </View>
                  {hasFooter && (
                    <View role="contentinfo" style={noScrollAnchoring}>
                      <RenderWhenNear>
                        <Suspense>
                          <Footer />
                        </Suspense>
                      </RenderWhenNear>
                    </View>
                  )}
                </PageScrollContext>
              </ScrollView>
            </ScrollContextProvider>
          </View>
        </ErrorBoundary>
      </View>
      {withBars && <TabBar onSubmenu={setSubmenuOpen} />}
    </View>
  );
}

function useScrollArea(withBars: boolean, location: Location) {
  const ref = useRef<ScrollView>(null);
  const measuredHeight = useRef(0);
  const { pathname } = location;
  const { visibleArea, pageScroll, scrollEvents } = usePageScroll(ref, location);

  const [isScrollEnabled, setScrollEnabled] = useState(true);
  const [scrollViewHeight, setScrollViewHeight] = useState(0);
  const [padding, setPadding] = useState(DEFAULT_PADDING);
  const [showFooter, setShowFooter] = useState(() => allowsFooter(pathname));
  // Rendered after the page, since it is usually below the window.
  const hasFooter = useDeferredValue(showFooter, false);

  // After this effect, `useFullHeight` can hide the footer again.
  useEffectOn(() => setShowFooter(allowsFooter(pathname)), pathname);

  // `scrollViewHeight` ignores the keyboard, so that a bank's page in the cashier doesn't shrink.
  useEffectOn(() => {
    const timer = setTimeout(() => startTransition(() => setScrollViewHeight(measuredHeight.current)), MEASURE_DELAY);
    return () => clearTimeout(timer);
  }, withBars);

  const scrollContext: ScrollContextValue = {
    enableScroll: () => setScrollEnabled(true),
    disableScroll: () => setScrollEnabled(false),
    isScrollEnabled,
    scrollViewHeight,
    setShowFooter,
    disablePadding: () => setPadding(0),
    enablePadding: () => setPadding(DEFAULT_PADDING),
    scrollToElement: (element) => {
      const content = getContent(ref.current);
      if (!content) return;
      element?.measureLayout(content, (_, top) => ref.current?.scrollTo({ y: Math.max(top - REVEAL_MARGIN, 0) }));
    },
  };

  const scrollViewProps = {
    ...scrollEvents,
    ref,
    scrollEnabled: isScrollEnabled,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      measuredHeight.current = nativeEvent.layout.height;
    },
  };

  return { scrollViewProps, visibleArea, pageScroll, padding, hasFooter, scrollContext };
}

/** There Android would scroll to the top of the embedded page as soon as the player touches it. */
const isCashier = (pathname: string) => pathname.includes('/account/cashier');

const allowsFooter = (pathname: string) => !pathname.includes('/language') && !pathname.includes('/game-iframe');

/** Without this, the browser would scroll to keep the footer in place while a list above it grows. */
const noScrollAnchoring = { overflowAnchor: 'none' } as ViewStyle;

/** Keeps elements that the browser scrolls to, such as a focused field, above the tab bar's round button. */
const scrollPadding = { scrollPaddingBottom: 48 } as ViewStyle;

const stylesBase = StyleSheet.create({
  main: { flex: 1, overflow: 'hidden' },
  container: { flex: 1, maxWidth: '100%' },
  scroll: { flexGrow: 1 },
  page: { flexGrow: 1 },
});

const getStylesTheme = ({ colors }: Theme) => ({ main: { backgroundColor: colors['secondary-4'] } });
