const LONGEST_TAP = 300;

let isTapping = false;
addEventListener('pointerdown', () => (isTapping = true), true);
addEventListener('click', () => (isTapping = false), true);

/** A tap takes the focus from a field before it reaches what it is meant for: that must not move away until then. */
export function afterTap(act: () => void) {
  // The keyboard took the focus. Waiting would only come between the player and what the server says next.
  if (!isTapping) return act();
  const end = () => {
    clearTimeout(timer);
    removeEventListener('click', end, true);
    setTimeout(act);
  };
  const timer = setTimeout(end, LONGEST_TAP);
  // What is tapped may keep the click from those behind it.
  addEventListener('click', end, true);
}
