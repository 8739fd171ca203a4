import { isPageAddress } from './checkAddress';

/** A page by its address, or as a text that stands at an address. */
export type EmbeddedPageSource = { uri: string } | { html: string; baseUrl?: string };

/** What may be shown: an address that is no page's shows nothing. */
export const checkSource = (source: EmbeddedPageSource): EmbeddedPageSource =>
  'uri' in source && !isPageAddress(source.uri) ? { uri: 'about:blank' } : source;

/** Whether messages from an address are taken: it belongs to the shown page or to the origins that its owner names. */
export function isKnownOrigin(address: string, source: EmbeddedPageSource, origins: string[] = []) {
  const page = 'uri' in source ? source.uri : (source.baseUrl ?? '');
  // In a browser a page's address may begin with its path. A sender's origin is always whole.
  const here = globalThis.location?.href;
  return [page, ...origins].some((known) => originOf(known, here) === originOf(address));
}

/** A page without an address has the origin "null", by which some phones name its messages right away. */
export function originOf(address: string, here?: string) {
  try {
    return new URL(address || 'about:blank', here).origin;
  } catch {
    return address;
  }
}
