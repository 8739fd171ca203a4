import type { EmbeddedPageSource } from './webView';

/** Whether messages from an address are taken: it belongs to the shown page or to the origins that its owner names. */
export function isKnownOrigin(address: string, source: EmbeddedPageSource, origins: string[] = []) {
  const page = 'uri' in source ? source.uri : (source.baseUrl ?? 'about:blank');
  return [page, ...origins].some((known) => originOf(known) === originOf(address));
}

function originOf(address: string) {
  try {
    return new URL(address).origin;
  } catch {
    return address;
  }
}
