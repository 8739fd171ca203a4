import { checkUrl } from './checkUrl';

export async function openUrl(url: string) {
  const address = checkUrl(url);
  const tab = /^https?:/i.test(address) && window.open(address, '_blank');
  if (tab) tab.opener = null;
  // Browsers refuse to open a tab when the last press was some time ago.
  else window.location.assign(address);
}
