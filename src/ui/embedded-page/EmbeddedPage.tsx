import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView, type WebViewProps } from '@/platform/webView';
import { LoadingFailed } from '@/ui/feedback';
import { type Theme, useStylesTheme } from '@/ui/theme';

interface Props extends Omit<WebViewProps, 'onFailure' | 'onLoadEnd'> {
  cover?: ReactNode;
  /** Called before the page is loaded again after a failure, such as to get a new URL. */
  retry?: () => void;
}

/** Longest time that the cover is shown, in ms. Some usable pages never finish loading. */
const MAX_COVER_TIME = 10_000;

/** A web page inside the app, with a loading state and a "Try again" button after a failure. */
export function EmbeddedPage({ cover, retry, ...page }: Props) {
  const themed = useStylesTheme(getStylesTheme);
  const [hasFailed, setFailed] = useState(false);
  const [isCovered, setCovered] = useState(Boolean(cover));

  useEffect(() => {
    if (!isCovered) return;
    const timer = setTimeout(() => setCovered(false), MAX_COVER_TIME);
    return () => clearTimeout(timer);
  }, [isCovered]);

  const reload = () => {
    setFailed(false);
    setCovered(Boolean(cover));
    retry?.();
  };
  if (hasFailed) return <LoadingFailed retry={reload} style={[stylesBase.failure, themed.background]} />;
  return (
    <>
      <WebView {...page} onLoadEnd={() => setCovered(false)} onFailure={() => setFailed(true)} />
      {isCovered && <View style={stylesBase.cover}>{cover}</View>}
    </>
  );
}

const stylesBase = StyleSheet.create({ failure: { flex: 1 }, cover: StyleSheet.absoluteFill });

const getStylesTheme = ({ colors }: Theme) => ({ background: { backgroundColor: colors['secondary-4'] } });
