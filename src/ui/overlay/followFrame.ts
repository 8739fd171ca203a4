import type { View } from 'react-native';

export interface Size {
  width: number;
  height: number;
}

export interface Place {
  x: number;
  y: number;
}

export interface Frame extends Size, Place {}

const PAUSE = 100;

/**
 * Tells where an element stands on the screen, at once and whenever that has changed: what is said of a field above, a
 * keyboard that goes and a turned phone all move it. Returns what ends it.
 */
export function followFrame(element: View | null, tell: (frame: Frame) => void) {
  let last = '';
  const look = () =>
    // Counted from the app's corner; "in the window" would leave out the phone's status bar.
    element?.measure((_x, _y, width, height, x, y) => {
      const seen = [x, y, width, height].join();
      if (seen !== last) tell({ x, y, width, height });
      last = seen;
    });
  look();
  const timer = setInterval(look, PAUSE);
  return () => clearInterval(timer);
}
