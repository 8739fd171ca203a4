import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import { onBackPress } from './backButton';
import { isForPage, openLink } from './openLink';
import { checkSource, type EmbeddedPageSource, isKnownOrigin, originOf } from './origins';
import { scriptValue } from './scriptValue';

export interface EmbeddedPageHandle {
  /** Posts a message into the page's window. */
  post: (message: unknown) => void;
  /** Runs a script in the page. A browser can do that only in a page of the app's own origin, or given as text. */
  run: (script: string) => void;
}

export interface EmbeddedPageProps {
  source: EmbeddedPageSource;
  /** Names the page's frame for screen readers. On a phone the page itself says what it is. */
  title?: string;
  /** Messages are taken from the shown page's own origin and from these. */
  origins?: string[];
  /** Scripts of the owner, before the page's content loads and after it. For a browser the same holds as for `run`. */
  scriptBefore?: string;
  scriptAfter?: string;
  /** The page, and others to which it leads, may use camera and microphone. */
  allowsCalls?: boolean;
  /** What the page posts to `window.ReactNativeWebView`. */
  onMessage?: (message: string, origin: string) => void;
  /** What is posted by a page of another origin to which the shown one has led, such as a bank's. */
  onStrangerMessage?: (message: string) => void;
  /** Another page takes the place of the shown one. A browser tells that only once the other has loaded. */
  onMoveOn?: () => void;
  /** The page has moved to another address. */
  onNavigate?: (url: string) => void;
  /**
   * New windows that take the page's place, and so can lead back to it: all, or those at certain addresses. Others open
   * in the phone's browser, as all do for a page in a browser.
   */
  windowsHere?: boolean | ((url: string) => boolean);
  /** The page has loaded, or can't be. */
  onLoadEnd?: () => void;
  /**
   * The page can't be loaded, or the phone has ended it to make room. A browser tells only where there is no network.
   */
  onFailure?: () => void;
  style?: StyleProp<ViewStyle>;
  /** What only the phone's web view can be told. */
  phone?: Omit<WebViewProps, 'source' | 'onMessage'>;
  ref?: Ref<EmbeddedPageHandle>;
}

/** Android lets every page use what the app itself may, and its web view has no setting against that. */
const REFUSE_CALLS = `
  if (window.MediaDevices) {
    MediaDevices.prototype.getUserMedia = () => Promise.reject(new DOMException('Permission denied', 'NotAllowedError'));
  }
  navigator.webkitGetUserMedia = undefined;
`;

/** An outside page inside the app. */
export function EmbeddedPage({
  source,
  origins,
  scriptBefore = '',
  scriptAfter,
  allowsCalls = false,
  onMessage,
  onStrangerMessage,
  onMoveOn,
  onNavigate,
  windowsHere = false,
  onLoadEnd,
  onFailure,
  style,
  phone,
  ref,
}: EmbeddedPageProps) {
  const view = useRef<WebView>(null);

  useImperativeHandle(ref, () => {
    const run = (script: string) => view.current?.injectJavaScript(`${script}; true;`);
    return { run, post: (message) => run(`window.postMessage(${scriptValue(message)}, "*")`) };
  }, []);

  // What takes the page's place has to lead back to it. A browser does so by itself, and an iPhone by a swipe.
  const keepsAll = windowsHere === true;
  const canGoBack = useRef(false);
  useEffect(() => {
    if (!keepsAll) return;
    return onBackPress(() => {
      if (canGoBack.current) view.current?.goBack();
      return canGoBack.current;
    });
  }, [keepsAll]);

  const openWindow = (url: string) => {
    const isHere = typeof windowsHere === 'function' && isForPage(url) && windowsHere(url);
    if (isHere) view.current?.injectJavaScript(`location.href = ${scriptValue(url)}; true;`);
    else openLink(url);
  };

  return (
    <WebView
      ref={view}
      originWhitelist={['*']}
      sharedCookiesEnabled
      allowsInlineMediaPlayback
      mediaCapturePermissionGrantType={allowsCalls ? 'prompt' : 'deny'}
      {...phone}
      source={checkSource(source)}
      injectedJavaScriptBeforeContentLoaded={allowsCalls ? scriptBefore : REFUSE_CALLS + scriptBefore}
      injectedJavaScript={scriptAfter}
      onMessage={({ nativeEvent: { data, url } }) => {
        if (isKnownOrigin(url, source, origins)) onMessage?.(data, originOf(url));
        else onStrangerMessage?.(data);
      }}
      onLoadStart={onMoveOn}
      onLoadEnd={onLoadEnd}
      onError={(event) => {
        const { url } = event.nativeEvent;
        if (!url || isForPage(url)) return onFailure?.();
        // Android waits but a moment for the answer below, and then tries to load the link.
        event.preventDefault();
        view.current?.goBack();
      }}
      onRenderProcessGone={onFailure}
      onContentProcessDidTerminate={onFailure}
      onShouldStartLoadWithRequest={({ url }) => {
        if (isForPage(url)) return true;
        openLink(url);
        return false;
      }}
      // Whoever doesn't take care of new windows has them in the page's place, also those that a form is sent to.
      setSupportMultipleWindows={!keepsAll}
      onOpenWindow={keepsAll ? undefined : ({ nativeEvent }) => openWindow(nativeEvent.targetUrl)}
      allowsBackForwardNavigationGestures={keepsAll}
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
        if (state.url) onNavigate?.(state.url);
      }}
      style={style}
    />
  );
}
