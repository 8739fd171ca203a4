import { createElement, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { coverHistory } from './backButton.web';
import { checkSource, isKnownOrigin } from './origins';
import type { EmbeddedPageProps } from './webView';

/** Lets a page speak to the app as it does on the phone. */
const SPEAK = `window.ReactNativeWebView = { postMessage: (message) => parent.postMessage(message, '*') };`;

/** For a page that was given as text: it takes scripts from the app, too. */
const BRIDGE = `
  ${SPEAK}
  // The page has no origin, and so no storage; this one lasts as long as it does.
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
    (0, eval)(event.data.runScript);
  });
`;

/** A browser lets scripts only into pages of the app's own origin. Any other has to speak to `parent` by itself. */
function runInside(page: Document, script: string) {
  const element = page.createElement('script');
  element.textContent = script;
  // A page that has only begun to load has no element yet.
  page.documentElement?.append(element);
  element.remove();
}

function prepare(page: Document | null | undefined, script: string) {
  if (!page?.defaultView || !page.documentElement || 'ReactNativeWebView' in page.defaultView) return;
  runInside(page, SPEAK + script);
}

export function EmbeddedPage({
  source,
  title,
  origins,
  scriptBefore = '',
  scriptAfter = '',
  allowsCalls = false,
  onMessage,
  onStrangerMessage,
  onMoveOn,
  onNavigate,
  onLoadEnd,
  onFailure,
  style,
  ref,
}: EmbeddedPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const loads = useRef(0);
  useEffect(() => () => void (loads.current > 1 && coverHistory()), []);

  useImperativeHandle(ref, () => {
    const post = (message: unknown) => frame.current?.contentWindow?.postMessage(message, '*');
    const run = (runScript: string) => {
      const own = frame.current?.contentDocument;
      if (own) runInside(own, runScript);
      else post({ runScript });
    };
    return { post, run };
  }, []);

  useEffect(() => {
    const listener = ({ source: sender, origin, data }: MessageEvent) => {
      if (sender !== frame.current?.contentWindow) return;
      // A page given as text has no origin, and nobody else can write into its window.
      const isKnown = 'html' in source ? origin === 'null' : isKnownOrigin(origin, source, origins);
      const message = typeof data === 'string' ? data : JSON.stringify(data);
      if (isKnown) onMessage?.(message, origin);
      else onStrangerMessage?.(message);
    };
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  });

  const shown = checkSource(source);
  const address = 'uri' in shown ? shown.uri : undefined;

  // What a page says while it loads is heard too: some browsers keep the window of the empty page that stands there
  // first, the others need the script again as soon as there is a new one.
  useEffect(() => {
    if (!address) return;
    const first = frame.current?.contentDocument;
    const done = first?.documentElement === null ? undefined : first;
    prepare(first, scriptBefore);
    const timer = setInterval(() => {
      const own = frame.current?.contentDocument;
      if (own === done || own?.documentElement === null) return;
      clearInterval(timer);
      prepare(own, scriptBefore);
    }, 10);
    return () => clearInterval(timer);
  }, [address, scriptBefore]);

  const page =
    'html' in shown
      ? {
          sandbox: 'allow-scripts allow-forms allow-popups allow-modals',
          srcDoc: [
            '<!doctype html>',
            shown.baseUrl && `<base href="${shown.baseUrl.replaceAll('"', '%22')}">`,
            `<script>${BRIDGE}${scriptBefore}</script>`,
            shown.html,
            `<script>${scriptAfter}</script>`,
          ].join(''),
        }
      : { src: shown.uri };

  return createElement('iframe', {
    ref: frame,
    title,
    ...page,
    allow: `autoplay; fullscreen; clipboard-write${allowsCalls ? '; camera *; microphone *' : ''}`,
    style: { border: 0, width: '100%', height: '100%', ...StyleSheet.flatten(style) },
    onLoad: () => {
      loads.current += 1;
      onLoadEnd?.();
      const own = address && frame.current?.contentDocument;
      // A browser shows a page of its own in the place of one that can't be loaded, and tells nobody. Asking for the
      // address again would tell nothing: many a page may stand in a frame, but not be read by a script.
      if (address && !own && !navigator.onLine) onFailure?.();
      if (own) {
        prepare(own, scriptBefore);
        runInside(own, scriptAfter);
      }
      if (loads.current > 1) onMoveOn?.();
      const url = readAddress(frame.current);
      if (url) onNavigate?.(url);
    },
  });
}

/** Only an address of the app's own server can be read; that is where closed pages come back to. */
function readAddress(frame: HTMLIFrameElement | null) {
  try {
    return frame?.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}
