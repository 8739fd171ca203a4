/** How long a move to another slide takes, in milliseconds. */
export const GLIDE_TIME = 300;

export interface TrackState {
  /** How far the slides have moved, in points; negative towards the later ones. */
  offset: number;
  width: number;
  count: number;
  loop: boolean;
}

/** Where a slide begins in the frame. In a loop the slides that left at one side come back at the other. */
export function placeOf(index: number, { offset, width, count, loop }: TrackState) {
  const place = index * width + offset;
  return loop ? modulo(place + width, count * width) - width : place;
}

/** The remainder, never negative. */
export const modulo = (value: number, divisor: number) => ((value % divisor) + divisor) % divisor;
