/** Number of equal progress values in a row that count as overscroll. */
const REPEATS = 8;

/**
 * Detects when the player drags a carousel beyond its first or last slide: the progress then stays the same. Beyond the
 * last slide it is negative, or negative zero.
 */
export function callFuncOnSwiperOverscroll(onForward: () => void, onBack: () => void) {
  let last: number | undefined;
  let repeats = 0;
  return {
    onProgressChange(progress: number) {
      repeats = progress === last ? repeats + 1 : 0;
      last = progress;
      if (repeats <= REPEATS) return;
      repeats = 0;
      if (progress < 0 || Object.is(progress, -0)) onForward();
      else onBack();
    },
  };
}
