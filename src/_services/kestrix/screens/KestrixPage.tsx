/*
 * Loads the trading terminal's data and runs the terminal as an HTML page inside a web view.
 * `KestrixPage` decides between spinner, failure notice, redirect and terminal. `Terminal` then
 * exchanges JSON messages with the page: the page reports that it has started or wants to
 * navigate, and the app tells it to open or close the asset menu. Until the start is reported, the
 * page loads invisibly under a spinner.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTranslation } from '@/core/language/useTranslation';
import { readJson } from '@/core/readJson';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { go } from '@/core/routing/history';
import { useQuery } from '@/core/routing/hooks';
import { isPath } from '@/core/routing/isPath';
import { Redirect } from '@/core/routing/Redirect';
import { useEffectOn } from '@/core/useEffectOn';
import type { WebViewHandle } from '@/platform/webView';
import { EmbeddedPage } from '@/ui/embedded-page';
import { LoadingFailed, Spinner, SpinnerWithTimeout } from '@/ui/feedback';
import { useFullHeight } from '@/ui/scroll/ScrollContext';
import { getKestrixDataStatusSelect } from '../selectors';
import { useLoadKestrix } from '../useLoadKestrix';

/** Page with the provider's trading terminal. */
export function KestrixPage() {
  useFullHeight();
  const { template, kestrixData, load, showNotPlayableWithBonusAlert } = useLoadKestrix();
  const hasFailed = useSelector(getKestrixDataStatusSelect) === ERequestStatus.REJECTED;

  const error = kestrixData?.error;
  // Free games have the same notice as a bonus.
  useEffectOn(() => error === 'user_has_freegames' && showNotPlayableWithBonusAlert(), error);

  // Missing data is checked first, so a failed reload doesn't replace a terminal that already has
  // its data.
  if (!kestrixData) return hasFailed ? <LoadingFailed retry={load} /> : <Spinner />;
  // Comes before the check of `allowed`: a player refused with a reason goes to the home page, one
  // refused without a reason to the 404 page.
  if (error) return <Redirect to="/" />;
  if (!kestrixData.allowed) return <Redirect to="/page404" />;
  return <Terminal html={template ?? ''} retry={load} />;
}

function Terminal({ html, retry }: { html: string; retry: () => void }) {
  const { t } = useTranslation();
  const webView = useRef<WebViewHandle>(null);
  // Set by the page's `started` message. Until then the page is transparent rather than left out,
  // because it has to run in order to send that message.
  const [isStarted, setStarted] = useState(false);
  const isAssetMenuOpen = useQuery().get('asset') === 'true';

  // The terminal ignores messages until it has started.
  useEffect(() => {
    // Runs at the start and whenever the `asset` query value switches, so the address decides
    // whether the menu is open. Without `asset=true`, the first message is `closeAssets`.
    if (isStarted) webView.current?.post(JSON.stringify({ action: isAssetMenuOpen ? 'openAssets' : 'closeAssets' }));
  }, [isStarted, isAssetMenuOpen]);

  return (
    <View style={stylesBase.page}>
      <EmbeddedPage
        ref={webView}
        title={t('Trading')}
        source={{ html, baseUrl: '' }}
        onMessage={(text) => {
          // Text that isn't usable JSON becomes an empty object and is ignored. The cast checks
          // nothing, so `route` is tested by `isPath` before the app navigates, for example to
          // `/login`.
          const { started, navigate } = (readJson(text) ?? {}) as TerminalMessage;
          if (started) setStarted(true);
          if (isPath(navigate?.route)) go(navigate.route);
        }}
        retry={retry}
        style={[stylesBase.page, !isStarted && stylesBase.hidden]}
        nativeProps={webViewProps}
      />
      {!isStarted && <SpinnerWithTimeout retry={retry} style={stylesBase.over} />}
    </View>
  );
}

/**
 * `route` is `unknown` because the page can send any value, which forces a check before use.
 */
interface TerminalMessage {
  started?: boolean;
  navigate?: { route?: unknown };
}

/**
 * Declared outside the component, so every render passes the same object.
 */
const webViewProps = {
  javaScriptEnabled: true,
  scalesPageToFit: true,
  automaticallyAdjustContentInsets: true,
  bounces: false,
  scrollEnabled: false,
} as const;

const stylesBase = StyleSheet.create({
  page: { flex: 1 },
  hidden: { opacity: 0 },
  over: StyleSheet.absoluteFill,
});
