/** Longest wait for the click event of a tap, in ms. */
const MAX_TAP_DURATION = 300;

/** Runs a callback that may move the page after the current tap, so that the tap doesn't miss its target. */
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
