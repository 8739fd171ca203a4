import type { Orientation } from './orientation';

const landscape = matchMedia('(orientation: landscape)');

const read = (): Orientation => (landscape.matches ? 'LANDSCAPE-LEFT' : 'PORTRAIT');

export const getOrientation = async () => read();

export function onOrientation(handler: (orientation: Orientation) => void) {
  const listener = () => handler(read());
  landscape.addEventListener('change', listener);
  return () => landscape.removeEventListener('change', listener);
}

/** Do nothing: a browser window can't be rotated. */
export const unlockOrientation = async () => {};

export const lockPortrait = async () => {};
