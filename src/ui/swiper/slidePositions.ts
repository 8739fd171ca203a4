/** Duration of the animation between slides, in ms. */
export const ANIMATION_TIME = 300;

export interface TrackState {
  /** Current offset in points. Negative after the first slide. */
  offset: number;
  width: number;
  count: number;
  loop: boolean;
}

/** Returns the left position of a slide. In a loop, slides that leave on one side return on the other. */
export function getSlidePosition(index: number, { offset, width, count, loop }: TrackState) {
  const position = index * width + offset;
  return loop ? modulo(position + width, count * width) - width : position;
}

/** Like `%`, but never negative. */
export const modulo = (value: number, divisor: number) => ((value % divisor) + divisor) % divisor;
