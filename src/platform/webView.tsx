import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView as NativeWebView, type WebViewProps as NativeWebViewProps } from 'react-native-webview';
import { onBackPress } from './backButton';
import { isLoadable, openLink } from './openLink';
import { APP_SCRIPT, checkSource, getOrigin, isKnownOrigin, type WebViewSource } from './origins';
import { useIsOfflineScreenShown } from './reachability';
import { toScriptValue } from './scriptValue';

export interface WebViewHandle {
  /** Sends a message with `window.postMessage` in the page. */
  post: (message: unknown) => void;
  /** Runs a script in the page. In a browser this works only for pages of the app's own origin and for HTML sources. */
  run: (script: string) => void;
}

export interface WebViewProps {
  source: WebViewSource;
  /** Title of the browser's iframe, for screen readers. */
  title?: string;
  /** Further origins from which messages are accepted. */
  origins?: string[];
  /** Scripts to run before and after the page's content loads. */
  scriptBefore?: string;
  scriptAfter?: string;
  /** Allows the page, and pages to which it links, to use camera and microphone. */
  allowsCalls?: boolean;
  /** Receives what the page sends with `window.ReactNativeWebView.postMessage`. */
  onMessage?: (message: string, origin: string) => void;
  /** Receives messages from all other origins, such as when the page has redirected to a bank. */
  onForeignMessage?: (message: string) => void;
  /** Called when another page opens: on phones before its first message, in a browser once it has loaded. */
  onPageChange?: () => void;
  /** Called with each new URL. In a browser only for pages of the app's own origin. */
  onNavigate?: (url: string) => void;
  /** Called when a link has led back to the app, which would otherwise run a second time inside the page. */
  onAppOpened?: () => void;
  /**
   * By default new windows open in the phone's browser. With `true` they replace the current page, with a function only
   * those for whose URL it returns true.
   */
  opensWindowsInPlace?: boolean | ((url: string) => boolean);
  /** Called when a page has loaded, and sometimes before `onFailure`. */
  onLoadEnd?: () => void;
  /** Called when a page can't be loaded, or with `true` when the system has killed its process. */
  onFailure?: (hasCrashed?: boolean) => void;
  style?: StyleProp<ViewStyle>;
  nativeProps?: Omit<NativeWebViewProps, 'source' | 'onMessage'>;
  ref?: Ref<WebViewHandle>;
}

/** Sent by each new page. `onLoadStart` is also called when a page only changes its URL, with `pushState`. */
const PAGE_STARTED = '@page_started';
const reportStart = `window.ReactNativeWebView.postMessage('${PAGE_STARTED}'); true;`;

const APP_OPENED = '@app_opened';
const reportApp = `if (document.querySelector('${APP_SCRIPT}')) window.ReactNativeWebView.postMessage('${APP_OPENED}'); true;`;

export function WebView({
  source,
  origins,
  scriptBefore = '',
  scriptAfter = '',
  allowsCalls = false,
  onMessage,
  onForeignMessage,
  onPageChange,
  onNavigate,
  onAppOpened,
  opensWindowsInPlace = false,
  onLoadEnd,
  onFailure,
  style,
  nativeProps,
  ref,
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);

  useImperativeHandle(ref, () => {
    const run = (script: string) => view.current?.injectJavaScript(`${script}; true;`);
    return { run, post: (message) => run(`window.postMessage(${toScriptValue(message)}, "*")`) };
  }, []);

  // The Android back button returns from pages that have replaced the first one.
  const replacesPage = opensWindowsInPlace === true;
  const canGoBack = useRef(false);
  useEffect(() => {
    if (!replacesPage) return;
    return onBackPress(() => {
      if (canGoBack.current) view.current?.goBack();
      return canGoBack.current;
    });
  }, [replacesPage]);

  // `Keyboard.dismiss` closes the keyboard only for the app's own fields.
  const isCovered = useIsOfflineScreenShown();
  useEffect(() => {
    if (isCovered) view.current?.injectJavaScript('document.activeElement && document.activeElement.blur(); true;');
  }, [isCovered]);

  const openWindow = (url: string) => {
    const isInPlace = typeof opensWindowsInPlace === 'function' && isLoadable(url) && opensWindowsInPlace(url);
    if (isInPlace) view.current?.injectJavaScript(`location.href = ${toScriptValue(url)}; true;`);
    else openLink(url);
  };

  return (
    <NativeWebView
      ref={view}
      originWhitelist={['*']}
      sharedCookiesEnabled
      allowsInlineMediaPlayback
      // By default a game stays silent until it is touched, and a live table may never be.
      mediaPlaybackRequiresUserAction={false}
      // By default pages can read the phone's position without a question once the app itself may.
      geolocationEnabled={false}
      // Our patch of the library makes this work on Android.
      mediaCapturePermissionGrantType={allowsCalls ? 'prompt' : 'deny'}
      {...nativeProps}
      source={checkSource(source)}
      injectedJavaScriptBeforeContentLoaded={scriptBefore + (onPageChange ? reportStart : '')}
      injectedJavaScript={scriptAfter + (onAppOpened ? reportApp : '')}
      onMessage={({ nativeEvent: { data, url } }) => {
        if (data === PAGE_STARTED) onPageChange?.();
        else if (data === APP_OPENED) onAppOpened?.();
        else if (isKnownOrigin(url, source, origins)) onMessage?.(data, getOrigin(url));
        else onForeignMessage?.(data);
      }}
      // The library's `onLoadEnd` also follows each error.
      onLoad={onLoadEnd}
      onError={(event) => {
        // Otherwise the library covers the page with an error message of its own.
        event.preventDefault();
        const { url } = event.nativeEvent;
        if (!url || isLoadable(url)) return onFailure?.();
        // Android tries to load links to other apps if `onShouldStartLoadWithRequest` answers too late.
        view.current?.goBack();
      }}
      onRenderProcessGone={() => onFailure?.(true)}
      onContentProcessDidTerminate={() => onFailure?.(true)}
      onShouldStartLoadWithRequest={({ url }) => {
        if (isLoadable(url)) return true;
        openLink(url);
        return false;
      }}
      // Without multiple windows, links and forms with `target="_blank"` open in the same view.
      setSupportMultipleWindows={!replacesPage}
      onOpenWindow={replacesPage ? undefined : ({ nativeEvent }) => openWindow(nativeEvent.targetUrl)}
      allowsBackForwardNavigationGestures={replacesPage}
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
        if (state.url) onNavigate?.(state.url);
      }}
      style={style}
    />
  );
}
