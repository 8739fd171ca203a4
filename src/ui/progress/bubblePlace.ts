/** How far the bubble's arrow stays inside it. */
const ARROW_MARGIN = 10;

/**
 * Where the bubble stands above a bar, and its arrow under the bubble: the arrow points at the current value, and the
 * bubble stays within the bar. All widths in points; `ratio` is the current part of the whole.
 */
export function placeBubble(track: number, bubble: number, ratio: number) {
  if (!track) return { left: 0, arrow: 0 };
  const point = track * ratio;
  const centred = point - bubble / 2;
  const furthest = Math.max(track - bubble, 0);
  const left = Math.min(Math.max(centred, 0), furthest);
  const reach = Math.max(bubble / 2 - ARROW_MARGIN, 0);
  return { left, arrow: Math.min(Math.max(centred - left, -reach), reach) };
}
