import type { RefObject } from 'react';

/** Content height that the pages are designed for. */
const FULL_HEIGHT = 796;
const MIN_HEIGHT = 40;

/**
 * Adapts a page to lower content: shrinks it down to the minimum height, then moves it down by the rest.
 * @public Not used yet.
 */
export function calculateStyles(
  hint: RefObject<{ scrollHeight: number } | null>,
  maxHeight: number,
  marginTop: number,
) {
  const height = hint.current?.scrollHeight;
  if (!height || height >= FULL_HEIGHT) return { marginTop, maxHeight };
  const missing = FULL_HEIGHT - height;
  const lower = Math.max(maxHeight - missing, MIN_HEIGHT);
  return { marginTop: marginTop + missing - (maxHeight - lower), maxHeight: lower };
}
