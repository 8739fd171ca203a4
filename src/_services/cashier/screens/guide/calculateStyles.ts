import type { RefObject } from 'react';

/** The content that the pages are drawn for. */
const FULL_HEIGHT = 796;
const LOWEST = 40;

/** Beside lower content a page gives up height as far as it can, and moves down by the rest. */
export function calculateStyles(
  hint: RefObject<{ scrollHeight: number } | null>,
  maxHeight: number,
  marginTop: number,
) {
  const height = hint.current?.scrollHeight;
  if (!height || height >= FULL_HEIGHT) return { marginTop, maxHeight };
  const missing = FULL_HEIGHT - height;
  const lower = Math.max(maxHeight - missing, LOWEST);
  return { marginTop: marginTop + missing - (maxHeight - lower), maxHeight: lower };
}
