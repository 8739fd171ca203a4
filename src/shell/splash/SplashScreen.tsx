import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsConnected } from '@/platform/reachability';
import { LoadingFailed } from '@/ui/feedback';
import { suspendFocus } from '@/ui/layers';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Offline } from './Offline';
import { SplashVideo } from './SplashVideo';
import {
  useAfterStart,
  useAppReady,
  useGeoBlock,
  useHeaderAndTabBarReady,
  useInitData,
  useNativeSplash,
  useRealtimeChannel,
  useTranslationsReady,
} from './start';

/**
 * Covers the app with the splash until init data and translations are loaded, and with the offline screen without a
 * connection. Below that the app stays mounted, so the player loses nothing.
 */
export function SplashScreen({ children }: { children: ReactNode }) {
  const themed = useStylesTheme(getStylesTheme);
  const isConnected = useIsConnected();

  const translationsReady = useTranslationsReady(isConnected);
  const { hasFailed, retry } = useInitData(isConnected);
  useGeoBlock(translationsReady);
  useRealtimeChannel();
  const headerAndTabBarReady = useHeaderAndTabBarReady();
  // Also waits for init data. The first page then renders below the splash, and loads its images.
  const { isReady, showSplash } = useAppReady(translationsReady && headerAndTabBarReady);
  useNativeSplash(isConnected, showSplash);
  useAfterStart(!showSplash);

  const isOffline = isConnected === false;
  const app = useRef<View>(null);
  const isAppCovered = isReady && isOffline;
  useLayoutEffect(() => (isAppCovered ? suspendFocus(app.current) : undefined), [isAppCovered]);

  return (
    <>
      {isReady && (
        <View ref={app} aria-hidden={showSplash || isOffline} style={stylesBase.app}>
          {children}
        </View>
      )}
      {isOffline && (
        <View style={[stylesBase.cover, themed.offline]}>
          <Offline isAppLoaded={isReady} />
        </View>
      )}
      {showSplash && !isOffline && (
        <View style={[stylesBase.cover, themed.cover]}>
          <SplashVideo />
          {hasFailed && <LoadingFailed retry={retry} style={stylesBase.failure} />}
        </View>
      )}
    </>
  );
}

const stylesBase = StyleSheet.create({
  // Its own stacking context keeps the app below the splash.
  app: { flex: 1, zIndex: 0 },
  failure: { position: 'absolute', bottom: '10%', left: 0, right: 0 },
  cover: { ...StyleSheet.absoluteFill, zIndex: 1 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  cover: { backgroundColor: colors['secondary-4'] },
  offline: { backgroundColor: colors['secondary-1'] },
});
