import { Linking } from 'react-native';
import { decodeValue } from './decodeValue';
import { openOrTell } from './openOrTell';

/** What an embedded page loads itself. A web view would put an error in the page's place for anything else. */
export const isForPage = (link: string) => /^(https?|about|data|blob):/i.test(link);

/** Scripts, and content of the phone: no page may have it open those. */
const REFUSED = /^(javascript|about|data|blob|file|content):/i;

/** Opens a link of an embedded page outside the app. That may be another app's, such as the one of the player's bank. */
export async function openLink(link: string) {
  const { address, fallback } = readIntent(link);
  if (REFUSED.test(address)) return;
  try {
    await Linking.openURL(address);
  } catch {
    await openOrTell(fallback ?? address);
  }
}

/** Android's own kind of link names an app's address in parts, and a web page for phones without the app. */
function readIntent(link: string) {
  const [, address = link, settings = ''] = /^intent:(.*?)#Intent;(.*)$/i.exec(link) ?? [];
  const read = (name: string) =>
    settings
      .split(';')
      .find((part) => part.startsWith(`${name}=`))
      ?.slice(name.length + 1);
  const scheme = read('scheme');
  const fallback = decodeValue(read('S.browser_fallback_url') ?? '');
  return {
    address: scheme ? `${scheme}:${address}` : address,
    fallback: /^https?:/i.test(fallback) ? fallback : undefined,
  };
}
