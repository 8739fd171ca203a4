import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView, type WebViewProps } from '@/platform/webView';
import { LoadingFailed } from '@/ui/feedback';
import { type Theme, useStylesTheme } from '@/ui/theme';

interface Props extends Omit<WebViewProps, 'onFailure' | 'onLoadEnd'> {
  /** Stays over the page until that has loaded. */
  cover?: ReactNode;
  /** Gets a new address for a page that has failed. Without it the same one is loaded again. */
  retry?: () => void;
}

/** Some pages never finish loading, though they can be used. */
const PATIENCE = 10_000;

/** An outside page inside the app. One that can't be loaded can be asked for again. */
export function EmbeddedPage({ cover, retry, ...page }: Props) {
  const themed = useStylesTheme(getStylesTheme);
  const [hasFailed, setFailed] = useState(false);
  const [isCovered, setCovered] = useState(Boolean(cover));

  useEffect(() => {
    if (!isCovered) return;
    const timer = setTimeout(() => setCovered(false), PATIENCE);
    return () => clearTimeout(timer);
  }, [isCovered]);

  const loadAnew = () => {
    setFailed(false);
    setCovered(Boolean(cover));
    retry?.();
  };
  if (hasFailed) return <LoadingFailed retry={loadAnew} style={[stylesBase.failure, themed.ground]} />;
  return (
    <>
      <WebView {...page} onLoadEnd={() => setCovered(false)} onFailure={() => setFailed(true)} />
      {isCovered && <View style={stylesBase.cover}>{cover}</View>}
    </>
  );
}

const stylesBase = StyleSheet.create({ failure: { flex: 1 }, cover: StyleSheet.absoluteFill });

const getStylesTheme = ({ colors }: Theme) => ({ ground: { backgroundColor: colors['secondary-4'] } });
