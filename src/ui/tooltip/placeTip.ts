import type { Frame, Size } from '@/ui/layers';
import { EDGE, keepWithin } from '@/ui/overlay';

export type TooltipPlacement = 'top' | 'bottom' | 'left' | 'right';

export const ARROW = { width: 12, length: 8 };

const opposites = { top: 'bottom', bottom: 'top', left: 'right', right: 'left' } as const;

/** Where the bubble stands, on which side of its anchor, and how far along its edge the arrow begins. */
export function placeTip(placement: TooltipPlacement, anchor: Frame, tip: Size, window: Size) {
  const room = {
    top: anchor.y - tip.height,
    bottom: window.height - anchor.y - anchor.height - tip.height,
    left: anchor.x - tip.width,
    right: window.width - anchor.x - anchor.width - tip.width,
  };
  const fits = (side: TooltipPlacement) => room[side] >= ARROW.length + EDGE;
  const side = !fits(placement) && fits(opposites[placement]) ? opposites[placement] : placement;

  const centre = { x: anchor.x + anchor.width / 2, y: anchor.y + anchor.height / 2 };
  const wanted = {
    top: { x: centre.x - tip.width / 2, y: anchor.y - tip.height - ARROW.length },
    bottom: { x: centre.x - tip.width / 2, y: anchor.y + anchor.height + ARROW.length },
    left: { x: anchor.x - tip.width - ARROW.length, y: centre.y - tip.height / 2 },
    right: { x: anchor.x + anchor.width + ARROW.length, y: centre.y - tip.height / 2 },
  }[side];
  const x = keepWithin(wanted.x, tip.width, window.width);
  const y = keepWithin(wanted.y, tip.height, window.height);

  const isAcross = side === 'top' || side === 'bottom';
  const along = isAcross ? centre.x - x : centre.y - y;
  const edge = isAcross ? tip.width : tip.height;
  const arrow = Math.max(Math.min(along - ARROW.width / 2, edge - ARROW.width - 4), 4);
  return { side, x, y, arrow };
}
