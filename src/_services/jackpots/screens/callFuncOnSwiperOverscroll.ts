/** So many equal reports after the first one are a push against the end. */
const REPEATS = 8;

/**
 * Hears the progress of carousels, and tells when the player goes on dragging one that can't move any further. Behind
 * the last slide the progress is negative, or negative zero.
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
