import { checkUrl } from './checkUrl';

/**
 * Opens a website in a new tab. If the browser refuses, as it does for some time after a press, it opens in place. Mail
 * and phone links open their app, and the page stays.
 */
export async function openUrl(url: string) {
  const address = checkUrl(url);
  const tab = /^https?:/i.test(address) && window.open(address, '_blank');
  if (tab) tab.opener = null;
  else window.location.assign(address);
}
