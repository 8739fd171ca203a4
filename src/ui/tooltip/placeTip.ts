/*
 * Calculates where a bubble goes in three steps: choose the side, centre the bubble on the anchor
 * and shift it into the container, then move the arrow back towards the anchor's centre. The
 * anchor's coordinates must be relative to the container.
 */
import type { Frame, Size } from '@/ui/layers';
import { EDGE_MARGIN, keepWithin } from '@/ui/overlay';

export type TooltipPlacement = 'top' | 'bottom' | 'left' | 'right';

export const ARROW = { width: 12, length: 8 };

/** Minimum distance between the arrow and the ends of the bubble's edge, which are rounded. */
const ARROW_MARGIN = 4;

const opposites = { top: 'bottom', bottom: 'top', left: 'right', right: 'left' } as const;

/** Places a tooltip's bubble on the given side of its anchor, or on the opposite side if it fits only there. */
export function placeTip(placement: TooltipPlacement, anchor: Frame, tip: Size, container: Size) {
  // Room left over on each side after subtracting the bubble; negative if it is too large.
  const space = {
    top: anchor.y - tip.height,
    bottom: container.height - anchor.y - anchor.height - tip.height,
    left: anchor.x - tip.width,
    right: container.width - anchor.x - anchor.width - tip.width,
  };
  const fits = (side: TooltipPlacement) => space[side] >= ARROW.length + EDGE_MARGIN;
  // If neither side fits, the requested one is kept and the shift below deals with the overflow.
  const side = !fits(placement) && fits(opposites[placement]) ? opposites[placement] : placement;

  const center = { x: anchor.x + anchor.width / 2, y: anchor.y + anchor.height / 2 };
  const preferred = {
    top: { x: center.x - tip.width / 2, y: anchor.y - tip.height - ARROW.length },
    bottom: { x: center.x - tip.width / 2, y: anchor.y + anchor.height + ARROW.length },
    left: { x: anchor.x - tip.width - ARROW.length, y: center.y - tip.height / 2 },
    right: { x: anchor.x + anchor.width + ARROW.length, y: center.y - tip.height / 2 },
  }[side];
  const x = keepWithin(preferred.x, tip.width, container.width);
  const y = keepWithin(preferred.y, tip.height, container.height);

  const isVertical = side === 'top' || side === 'bottom';
  // Measured from the shifted bubble, so the arrow stays on the anchor when the bubble can't be
  // centred.
  const anchorOffset = isVertical ? center.x - x : center.y - y;
  const edgeLength = isVertical ? tip.width : tip.height;
  const maxArrow = edgeLength - ARROW.width - ARROW_MARGIN;
  // The minimum is applied last, so it wins on an edge shorter than 20, where `maxArrow` drops
  // below 4.
  const arrow = Math.max(Math.min(anchorOffset - ARROW.width / 2, maxArrow), ARROW_MARGIN);
  return { side, x, y, arrow };
}
