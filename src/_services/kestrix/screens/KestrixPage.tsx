import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { history } from '@/core/routing/history';
import { useQuery } from '@/core/routing/hooks';
import { isPath } from '@/core/routing/isPath';
import { Redirect } from '@/core/routing/Redirect';
import { EmbeddedPage, type EmbeddedPageHandle } from '@/platform/webView';
import { LoadingFailed, Spinner } from '@/ui/feedback';
import { useFullHeight } from '@/ui/scroll/ScrollContext';
import { getKestrixDataStatusSelect } from '../selectors';
import { useLoadKestrix } from '../useLoadKestrix';

/** The outside trading terminal, for players who may use it. */
export function KestrixPage() {
  useFullHeight();
  const { template, kestrixData, load, showNotPlayableWithBonusAlert } = useLoadKestrix();
  const hasFailed = useSelector(getKestrixDataStatusSelect) === ERequestStatus.REJECTED;

  const error = kestrixData?.error;
  const explain = useEffectEvent(showNotPlayableWithBonusAlert);
  useEffect(() => {
    if (error === 'user_has_freegames') explain();
  }, [error]);

  if (!kestrixData) return hasFailed ? <LoadingFailed retry={load} /> : <Spinner />;
  if (error) return <Redirect to="/" />;
  if (!kestrixData.allowed) return <Redirect to="/page404" />;
  return <Terminal html={template ?? ''} />;
}

function Terminal({ html }: { html: string }) {
  const page = useRef<EmbeddedPageHandle>(null);
  const [isLoaded, setLoaded] = useState(false);
  const showsAssets = useQuery().get('asset') === 'true';

  // A page that still loads wouldn't hear it.
  useEffect(() => {
    if (isLoaded) page.current?.post(JSON.stringify({ action: showsAssets ? 'openAssets' : 'closeAssets' }));
  }, [isLoaded, showsAssets]);

  return (
    <View style={stylesBase.page}>
      <EmbeddedPage
        ref={page}
        source={{ html, baseUrl: '' }}
        onMessage={(text) => {
          const route = readRoute(text);
          if (isPath(route)) history.push(route);
        }}
        onLoad={() => setLoaded(true)}
        style={stylesBase.page}
        phone={phoneSettings}
      />
      {!isLoaded && <Spinner />}
    </View>
  );
}

function readRoute(text: string): unknown {
  try {
    return JSON.parse(text)?.navigate?.route;
  } catch {
    return undefined;
  }
}

const phoneSettings = {
  javaScriptEnabled: true,
  scalesPageToFit: true,
  automaticallyAdjustContentInsets: true,
  bounces: false,
  scrollEnabled: false,
} as const;

const stylesBase = StyleSheet.create({ page: { flex: 1 } });
