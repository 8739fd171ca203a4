/** Minimum distance between the arrow's centre and the bubble's edges. */
const ARROW_MARGIN = 10;

/** Places a bubble within the width of a progress bar, with its arrow at the current value. `ratio` is from 0 to 1. */
export function placeBubble(track: number, bubble: number, ratio: number) {
  if (!track) return { left: 0, arrow: 0 };
  const point = track * ratio;
  const centered = point - bubble / 2;
  const maxLeft = Math.max(track - bubble, 0);
  const left = Math.min(Math.max(centered, 0), maxLeft);
  const maxOffset = Math.max(bubble / 2 - ARROW_MARGIN, 0);
  return { left, arrow: Math.min(Math.max(centered - left, -maxOffset), maxOffset) };
}
