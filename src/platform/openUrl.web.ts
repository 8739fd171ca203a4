import { checkUrl } from './checkUrl';

export async function openUrl(url: string) {
  window.open(checkUrl(url), '_blank', 'noopener,noreferrer');
}
