import { getApiUrl } from '@/core/global/apiUrl';
import { checkUrl } from '@/platform/checkUrl';

/** Parses the target of a link: a path in the app or an outside URL. Returns undefined for invalid links. */
export function readLink(href = ''): { to: string } | { address: string } | undefined {
  const link = href.trim().replace('about://', '');
  // Links to an anchor on the same page aren't supported.
  if (!link || link.startsWith('#')) return;
  try {
    const server = new URL('/', getApiUrl()).href;
    const { href: address, pathname } = new URL(link, server);
    const isDocument = /\.pdf$/i.test(pathname);
    if (isDocument || !address.startsWith(server)) return { address: checkUrl(address) };
    return { to: address.slice(server.length - 1).replace(/^\/page\//, '/') };
  } catch {
    // An invalid URL, or a scheme that isn't allowed.
  }
}
