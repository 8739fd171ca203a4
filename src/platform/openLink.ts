import { Linking } from 'react-native';
import { decodeValue } from './decodeValue';
import { openOrAlert } from './openOrAlert';

/** Whether the web view can load a link itself. */
export const isLoadable = (link: string) => /^(https?|about|data|blob):/i.test(link);

/** Schemes that are never opened outside the app: scripts, content of web pages, and the phone's files. */
const BLOCKED_SCHEMES = /^(javascript|about|data|blob|file|content):/i;

/** Opens a link in the browser or in another app, such as a banking app. */
export async function openLink(link: string) {
  const { address, fallback } = readIntent(link);
  if (BLOCKED_SCHEMES.test(address)) return;
  try {
    await Linking.openURL(address);
  } catch {
    // Without a fallback, this fails again and shows the alert.
    await openOrAlert(fallback ?? address);
  }
}

/** Reads an Android `intent:` link: the URL of an app and a web page for phones without that app. */
function readIntent(link: string) {
  const [, address = link, settings = ''] = /^intent:(.*?)#Intent;(.*)$/i.exec(link) ?? [];
  const getSetting = (name: string) =>
    settings
      .split(';')
      .find((part) => part.startsWith(`${name}=`))
      ?.slice(name.length + 1);
  const scheme = getSetting('scheme');
  const fallback = decodeValue(getSetting('S.browser_fallback_url') ?? '');
  return {
    address: scheme ? `${scheme}:${address}` : address,
    fallback: /^https?:/i.test(fallback) ? fallback : undefined,
  };
}
