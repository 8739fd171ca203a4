export type TooltipPlacement = 'top' | 'bottom' | 'left' | 'right';

interface Size {
  width: number;
  height: number;
}

export interface Frame extends Size {
  x: number;
  y: number;
}

export const ARROW = { width: 12, length: 8 };
/** Of the bubble to the window's edges. */
export const MARGIN = 8;

const opposites = { top: 'bottom', bottom: 'top', left: 'right', right: 'left' } as const;

/** Where the bubble stands in the window, on which side of its anchor, and how far along its edge the arrow begins. */
export function placeTip(placement: TooltipPlacement, anchor: Frame, tip: Size, window: Size) {
  const room = {
    top: anchor.y - tip.height,
    bottom: window.height - anchor.y - anchor.height - tip.height,
    left: anchor.x - tip.width,
    right: window.width - anchor.x - anchor.width - tip.width,
  };
  const fits = (side: TooltipPlacement) => room[side] >= ARROW.length + MARGIN;
  const side = !fits(placement) && fits(opposites[placement]) ? opposites[placement] : placement;

  const centre = { x: anchor.x + anchor.width / 2, y: anchor.y + anchor.height / 2 };
  const wanted = {
    top: { x: centre.x - tip.width / 2, y: anchor.y - tip.height - ARROW.length },
    bottom: { x: centre.x - tip.width / 2, y: anchor.y + anchor.height + ARROW.length },
    left: { x: anchor.x - tip.width - ARROW.length, y: centre.y - tip.height / 2 },
    right: { x: anchor.x + anchor.width + ARROW.length, y: centre.y - tip.height / 2 },
  }[side];
  const x = within(wanted.x, MARGIN, window.width - tip.width - MARGIN);
  const y = within(wanted.y, MARGIN, window.height - tip.height - MARGIN);

  const isVertical = side === 'top' || side === 'bottom';
  const along = isVertical ? centre.x - x : centre.y - y;
  const edge = isVertical ? tip.width : tip.height;
  const arrow = within(along - ARROW.width / 2, 4, edge - ARROW.width - 4);
  return { side, x, y, arrow };
}

const within = (value: number, lowest: number, highest: number) => Math.max(Math.min(value, highest), lowest);
