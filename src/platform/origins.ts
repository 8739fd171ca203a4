import { isWebUrl } from './checkUrl';

export type WebViewSource = { uri: string } | { html: string; baseUrl?: string };

/** Selects the script that only pages of the app itself contain, whatever their address. */
export const APP_SCRIPT = 'script[src^="/_expo/"]';

export const checkSource = (source: WebViewSource): WebViewSource =>
  'uri' in source && !isWebUrl(source.uri) ? { uri: 'about:blank' } : source;

/** Whether messages from this URL are accepted. */
export function isKnownOrigin(address: string, source: WebViewSource, origins: string[] = []) {
  const sourceUrl = 'uri' in source ? source.uri : (source.baseUrl ?? '');
  // In a browser the source's URL may be relative.
  const baseUrl = globalThis.location?.href;
  return [sourceUrl, ...origins].some((known) => getOrigin(known, baseUrl) === getOrigin(address));
}

export function getOrigin(address: string, baseUrl?: string) {
  try {
    // HTML without a base URL has an empty address.
    return new URL(address || 'about:blank', baseUrl).origin;
  } catch {
    // The address is already an origin, such as "null".
    return address;
  }
}
