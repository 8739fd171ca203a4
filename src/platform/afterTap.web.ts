/** Longest wait for the click event of a tap, in ms. */
const MAX_TAP_DURATION = 300;

/**
 * Runs the callback after the current tap: a browser blurs a field first, and the tap's target must not move until
 * then.
 */
export function afterTap(act: () => void) {
  const end = () => {
    clearTimeout(timer);
    removeEventListener('click', end, true);
    setTimeout(act);
  };
  const timer = setTimeout(end, MAX_TAP_DURATION);
  // Captured, since the tapped element may stop the event.
  addEventListener('click', end, true);
}
