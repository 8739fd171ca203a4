import { getApiUrl } from '@/core/global/apiUrl';
import { checkAddress } from '@/platform/checkAddress';

/** Where a link of the server's text leads: to a place in the app, to an outside address, or nowhere. */
export function readLink(href = ''): { to: string } | { address: string } | undefined {
  const link = href.trim().replace('about://', '');
  // There is no page of its own in which to jump to a mark.
  if (!link || link.startsWith('#')) return;
  try {
    const server = new URL('/', getApiUrl()).href;
    const address = new URL(link, server).href;
    if (!address.startsWith(server)) return { address: checkAddress(address) };
    return { to: address.slice(server.length - 1).replace(/^\/page\//, '/') };
  } catch {
    // Not an address, or one that may not be opened.
  }
}
