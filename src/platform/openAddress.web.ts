import { checkAddress } from './checkAddress';

export async function openAddress(url: string) {
  window.open(checkAddress(url), '_blank', 'noopener,noreferrer');
}
