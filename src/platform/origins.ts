import { isWebUrl } from './checkUrl';

/** A URL, or HTML with an optional base URL. */
export type WebViewSource = { uri: string } | { html: string; baseUrl?: string };

/** Replaces a URL that isn't a web page by an empty page. */
export const checkSource = (source: WebViewSource): WebViewSource =>
  'uri' in source && !isWebUrl(source.uri) ? { uri: 'about:blank' } : source;

/** Whether messages from a URL are accepted: its origin is that of the source or one of `origins`. */
export function isKnownOrigin(address: string, source: WebViewSource, origins: string[] = []) {
  const sourceUrl = 'uri' in source ? source.uri : (source.baseUrl ?? '');
  // In a browser the source's URL may be relative. `address` is always absolute.
  const baseUrl = globalThis.location?.href;
  return [sourceUrl, ...origins].some((known) => getOrigin(known, baseUrl) === getOrigin(address));
}

/** Returns the URL's origin. If `address` isn't a URL but already an origin, such as "null", returns it unchanged. */
export function getOrigin(address: string, baseUrl?: string) {
  try {
    // HTML without a base URL has an empty address.
    return new URL(address || 'about:blank', baseUrl).origin;
  } catch {
    return address;
  }
}
