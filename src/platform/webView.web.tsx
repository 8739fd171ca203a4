import { createElement, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { coverFrameEntries, noteFrameEntry } from './backButton.web';
import { checkSource, getOrigin, type HtmlSource, isKnownOrigin } from './origins';
import { ping } from './reachability';
import type { WebViewProps } from './webView';

/** Provides the message API that pages have in the phone's web view. */
const MESSAGE_API = `window.ReactNativeWebView = { postMessage: (message) => parent.postMessage(message, '*') };`;

/** Script for pages without an origin, which also lets the app run scripts in them. */
const BRIDGE = `
  ${MESSAGE_API}
  // Such a page has neither cookies nor storage.
  {
    const cookies = new Map();
    Object.defineProperty(Document.prototype, 'cookie', {
      get: () => [...cookies.values()].join('; '),
      set: (text) => {
        const [cookie] = String(text).split(';');
        cookies.set(cookie.split('=')[0], cookie);
      },
    });
  }
  for (const name of ['sessionStorage', 'localStorage']) {
    const values = new Map();
    Object.defineProperty(window, name, {
      value: {
        getItem: (key) => values.get(String(key)) ?? null,
        setItem: (key, value) => void values.set(String(key), String(value)),
        removeItem: (key) => void values.delete(String(key)),
        clear: () => values.clear(),
      },
    });
  }
  // Most browsers offer it only to pages with a secure origin.
  crypto.randomUUID ??= () => URL.createObjectURL(new Blob()).slice(-36);
  addEventListener('message', (event) => {
    if (event.source !== parent || !event.data?.runScript) return;
    event.stopImmediatePropagation();
    // An indirect call, so that the script runs in the global scope.
    (0, eval)(event.data.runScript);
  });
`;

/** With `*`, a page that redirects to another origin keeps them: a game its sound, a payment its wallet buttons. */
const PERMISSIONS =
  'autoplay *; clipboard-write *; fullscreen *; payment *; publickey-credentials-get *; screen-wake-lock *';

/**
 * Builds the page of an HTML source. On phones it has the origin of its base URL. In a browser that is only possible for
 * the site's own, which chats and captchas need. Other pages have no origin, so their scripts can't reach the app.
 */
function buildPage({ html, baseUrl = '' }: HtmlSource, scriptBefore: string, scriptAfter: string) {
  const hasSiteOrigin = getOrigin(baseUrl) === location.origin;
  const text = [
    '<!doctype html>',
    baseUrl && `<base href="${baseUrl.replaceAll('"', '%22')}">`,
    `<script>${hasSiteOrigin ? MESSAGE_API : BRIDGE}${scriptBefore}</script>`,
    html,
    `<script>${scriptAfter}</script>`,
  ].join('');
  // Not a sandbox, which would also take the origin of all frames in the page, and with it their storage.
  return hasSiteOrigin ? { text } : { src: `data:text/html;charset=utf-8,${encodeURIComponent(text)}` };
}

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

  useImperativeHandle(ref, () => {
    const post = (message: unknown) => frame.current?.contentWindow?.postMessage(message, '*');
    const run = (runScript: string) => {
      const page = frame.current?.contentDocument;
      if (page) runInside(page, runScript);
      else post({ runScript });
    };
    return { post, run };
  }, []);

  const checkedSource = checkSource(source);
  const address = 'uri' in checkedSource ? checkedSource.uri : undefined;
  const { src, text }: { src?: string; text?: string } =
    'html' in checkedSource ? buildPage(checkedSource, scriptBefore, scriptAfter) : { src: checkedSource.uri };

  // A page that the app writes has the site's origin and address.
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
      const isKnown = isKnownOrigin(origin, src ? { uri: src } : source, origins);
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

  return createElement('iframe', {
    // Only an empty frame can be written to.
    key: text,
    ref: frame,
    title,
    src,
    allow: `${PERMISSIONS}${allowsCalls ? '; camera *; microphone *' : ''}`,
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
        // As on phones, "back" only leads through a payment's pages. A launch page would start its game again.
        noteFrameEntry(opensWindowsInPlace === true);
        onPageChange?.();
      }
      const url = readAddress(frame.current);
      if (url) onNavigate?.(url);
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
