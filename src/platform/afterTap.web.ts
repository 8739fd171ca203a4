const LONGEST_TAP = 300;

/** A tap takes the focus from a field before it reaches what it is meant for: that must not move away until then. */
export function afterTap(act: () => void) {
  const end = () => {
    clearTimeout(timer);
    removeEventListener('click', end, true);
    setTimeout(act);
  };
  const timer = setTimeout(end, LONGEST_TAP);
  // What is tapped may keep the click from those behind it.
  addEventListener('click', end, true);
}
