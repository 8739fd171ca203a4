import { createElement, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { coverFrameEntries, noteFrameEntry, watchFrameEntries } from './backButton.web';
import { APP_SCRIPT, checkSource, isKnownOrigin } from './origins';
import { ping } from './reachability';
import type { WebViewProps } from './webView';

/** Provides the message API that pages have in the phone's web view. */
const MESSAGE_API = `window.ReactNativeWebView = { postMessage: (message) => parent.postMessage(message, '*') };`;

/** With `*`, a page that redirects to another origin keeps them: a game its sound, a payment its wallet buttons. */
const PERMISSIONS =
  'autoplay *; clipboard-write *; fullscreen *; payment *; publickey-credentials-get *; screen-wake-lock *';

/** Builds the page of an HTML source. Its script has the site's origin, as a provider's has on any website. */
const buildPage = (html: string, scriptBefore: string, scriptAfter: string) =>
  `<!doctype html><script>${MESSAGE_API}${scriptBefore}</script>${html}<script>${scriptAfter}</script>`;

/** Runs a script in a page of the app's own origin. */
function runInside(page: Document, script: string) {
  const element = page.createElement('script');
  element.textContent = script;
  // While a page starts to load, it may have no root element yet.
  page.documentElement?.append(element);
  element.remove();
}

/** Adds the message API and the given script to a page, once. */
function prepare(page: Document | null | undefined, script: string) {
  if (!page?.defaultView || !page.documentElement || 'ReactNativeWebView' in page.defaultView) return;
  runInside(page, MESSAGE_API + script);
}

export function WebView({
  source,
  title,
  origins,
  scriptBefore = '',
  scriptAfter = '',
  allowsCalls = false,
  onMessage,
  onForeignMessage,
  onPageChange,
  onNavigate,
  onAppOpened,
  opensWindowsInPlace,
  onLoadEnd,
  onFailure,
  style,
  ref,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const loadCount = useRef(0);
  // The iframe's pages stay in the browser's history.
  useEffect(() => coverFrameEntries, []);
  // As on phones, "back" only leads through a payment's pages. A launch page would start its game again.
  const canGoBack = opensWindowsInPlace === true;
  useEffect(() => (canGoBack ? undefined : watchFrameEntries()), [canGoBack]);

  useImperativeHandle(ref, () => {
    const post = (message: unknown) => frame.current?.contentWindow?.postMessage(message, '*');
    const run = (script: string) => {
      const page = frame.current?.contentDocument;
      if (page) runInside(page, script);
    };
    return { post, run };
  }, []);

  const checkedSource = checkSource(source);
  const address = 'uri' in checkedSource ? checkedSource.uri : undefined;
  const text = 'html' in checkedSource ? buildPage(checkedSource.html, scriptBefore, scriptAfter) : undefined;

  useEffect(() => {
    const page = frame.current?.contentDocument;
    if (!text || page?.URL !== 'about:blank') return;
    page.open();
    page.write(text);
    page.close();
  }, [text]);

  useEffect(() => {
    const listener = ({ source: sender, origin, data }: MessageEvent) => {
      if (sender !== frame.current?.contentWindow) return;
      const isKnown = isKnownOrigin(origin, { uri: address ?? location.href }, origins);
      const message = typeof data === 'string' ? data : JSON.stringify(data);
      if (isKnown) onMessage?.(message, origin);
      else onForeignMessage?.(message);
    };
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  });

  // Adds the message API early, so that messages sent during loading arrive. An iframe starts with an empty page, which
  // the real one replaces. Some browsers keep the empty page's window, and with it the API. Others need the API again.
  useEffect(() => {
    if (!address) return;
    const firstPage = frame.current?.contentDocument;
    // A page without a root element is already the real one.
    const emptyPage = firstPage?.documentElement ? firstPage : undefined;
    prepare(emptyPage, scriptBefore);
    const timer = setInterval(() => {
      const page = frame.current?.contentDocument;
      const isWaiting = page && (page === emptyPage || !page.documentElement);
      if (isWaiting) return;
      clearInterval(timer);
      prepare(page, scriptBefore);
    }, 10);
    return () => clearInterval(timer);
  }, [address, scriptBefore]);

  const callers = allowsCalls ? '*' : "'none'";
  return createElement('iframe', {
    // Only an empty frame can be written to.
    key: text,
    ref: frame,
    title,
    src: address,
    allow: `${PERMISSIONS}; camera ${callers}; microphone ${callers}`,
    style: { border: 0, width: '100%', height: '100%', ...StyleSheet.flatten(style) },
    onLoad: () => {
      loadCount.current += 1;
      onLoadEnd?.();
      // Null for pages of other origins.
      const page = address && frame.current?.contentDocument;
      const isFirstPage = () => loadCount.current === 1;
      // `onLoad` also runs for the browser's error page. Later pages, such as a bank's, are never replaced: the player may
      // have reached one by the time the server fails to respond.
      if (address && !page && isFirstPage()) ping().then((isUp) => isUp || !isFirstPage() || onFailure?.());
      if (page) {
        prepare(page, scriptBefore);
        runInside(page, scriptAfter);
      }
      if (loadCount.current > 1) {
        noteFrameEntry(canGoBack);
        onPageChange?.();
      }
      const url = readAddress(frame.current);
      if (url) onNavigate?.(url);
      const shown = frame.current?.contentDocument;
      const isApp = Boolean(shown?.querySelector(APP_SCRIPT));
      // A written page that reloads itself becomes empty, or the app's own page, whose address it has. It isn't written
      // again without a press: its data may be outdated, and it could reload itself endlessly.
      if (text && (isApp || shown?.URL === 'about:blank')) onFailure?.();
      else if (isApp) onAppOpened?.();
    },
  });
}

/** Returns the iframe's current URL, or undefined for pages of other origins. */
function readAddress(frame: HTMLIFrameElement | null) {
  try {
    return frame?.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}
