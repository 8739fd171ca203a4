import { getApiUrl } from '@/core/global/apiUrl';
import { settings } from '@/core/settings';
import { checkUrl } from '@/platform/checkUrl';

/** Parses the target of a link: a path in the app or an outside URL. Returns undefined for invalid links. */
export function readLink(href = ''): { to: string } | { address: string } | undefined {
  const link = href.replace(quotes, '').replace('about://', '');
  // Links to an anchor on the same page aren't supported.
  if (!link || link.startsWith('#')) return;
  try {
    const server = new URL('/', getApiUrl()).href;
    const { href: address, pathname, search, hash } = new URL(link, server);
    const isOwn = [server, ...settings.mirrors].some((mirror) => getSite(mirror) === getSite(address));
    const isDocument = /\.pdf$/i.test(pathname);
    if (isDocument || !isOwn) return { address: checkUrl(address) };
    return { to: pathname.replace(/^\/page\//, '/') + search + hash };
  } catch {
    // An invalid URL, or a scheme that isn't allowed.
  }
}

/** Word processors make an attribute's quotes typographic, and HTML then takes them for a part of the address. */
const quotes = /^[\s"'“”„‟«»‘’‚]+|[\s"'“”„‟«»‘’‚]+$/g;

/** Editors copy addresses from any mirror, and write them without "https" or with "www". */
const getSite = (address: string) => /^https?:\/\/(?:www\.)?([^/]+)/.exec(address)?.[1];
