import type { EmbeddedPageSource } from './webView';

/** Whether messages from an address are taken: it belongs to the shown page or to the origins that its owner names. */
export function isKnownOrigin(address: string, source: EmbeddedPageSource, origins: string[] = []) {
  const page = 'uri' in source ? source.uri : (source.baseUrl ?? 'about:blank');
  // In a browser a page's address may begin with its path. A sender's origin is always whole.
  const here = globalThis.location?.href;
  return [page, ...origins].some((known) => originOf(known, here) === originOf(address));
}

function originOf(address: string, here?: string) {
  try {
    return new URL(address, here).origin;
  } catch {
    return address;
  }
}
