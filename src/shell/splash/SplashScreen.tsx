import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsConnected } from '@/platform/reachability';
import { LoadingFailed } from '@/ui/feedback';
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

/** Covers the app until init data and translations are loaded. Shows the offline screen without a connection. */
export function SplashScreen({ children }: { children: ReactNode }) {
  const themed = useStylesTheme(getStylesTheme);
  const isConnected = useIsConnected();

  const translationsReady = useTranslationsReady(isConnected);
  const { hasFailed, retry } = useInitData(isConnected);
  useNativeSplash(isConnected);
  useGeoBlock(translationsReady);
  useRealtimeChannel();
  const headerAndTabBarReady = useHeaderAndTabBarReady();
  // Also waits for init data. The first page then renders below the splash, and loads its images.
  const { isReady, showSplash } = useAppReady(translationsReady && headerAndTabBarReady);
  useAfterStart(!showSplash);

  if (isConnected === false) return <Offline />;

  return (
    <>
      {isReady && (
        <View aria-hidden={showSplash} style={stylesBase.app}>
          {children}
        </View>
      )}
      {showSplash && (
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

const getStylesTheme = ({ colors }: Theme) => ({ cover: { backgroundColor: colors['secondary-4'] } });
