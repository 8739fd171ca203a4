import { createElement, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { coverFrameEntries, noteFrameEntry } from './backButton.web';
import { checkSource, isKnownOrigin } from './origins';
import { ping } from './reachability';
import type { WebViewProps } from './webView';

/** Provides the message API that pages have in the phone's web view. */
const MESSAGE_API = `window.ReactNativeWebView = { postMessage: (message) => parent.postMessage(message, '*') };`;

/** Script for HTML sources, which also lets the app run scripts in the page. */
const BRIDGE = `
  ${MESSAGE_API}
  // A page without an origin has no storage.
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
  addEventListener('message', (event) => {
    if (event.source !== parent || !event.data?.runScript) return;
    event.stopImmediatePropagation();
    // An indirect call, so that the script runs in the global scope.
    (0, eval)(event.data.runScript);
  });
`;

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

  useEffect(() => {
    const listener = ({ source: sender, origin, data }: MessageEvent) => {
      if (sender !== frame.current?.contentWindow) return;
      // HTML sources have the origin "null".
      const isKnown = 'html' in source ? origin === 'null' : isKnownOrigin(origin, source, origins);
      const message = typeof data === 'string' ? data : JSON.stringify(data);
      if (isKnown) onMessage?.(message, origin);
      else onForeignMessage?.(message);
    };
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  });

  const checkedSource = checkSource(source);
  const address = 'uri' in checkedSource ? checkedSource.uri : undefined;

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

  const content =
    'html' in checkedSource
      ? {
          sandbox: 'allow-scripts allow-forms allow-popups allow-modals',
          srcDoc: [
            '<!doctype html>',
            checkedSource.baseUrl && `<base href="${checkedSource.baseUrl.replaceAll('"', '%22')}">`,
            `<script>${BRIDGE}${scriptBefore}</script>`,
            checkedSource.html,
            `<script>${scriptAfter}</script>`,
          ].join(''),
        }
      : { src: checkedSource.uri };

  return createElement('iframe', {
    ref: frame,
    title,
    ...content,
    allow: `autoplay; fullscreen; clipboard-write${allowsCalls ? '; camera *; microphone *' : ''}`,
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
        noteFrameEntry();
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
