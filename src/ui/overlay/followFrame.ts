import type { View } from 'react-native';
import { type Frame, measureInLayers, type Size } from '@/ui/layers';

const PAUSE = 100;

/**
 * Tells where an element stands in the layers' room, at once and whenever that has changed: what is said of a field above,
 * a keyboard that goes and a turned phone all move it. Returns what ends it.
 */
export function followFrame(element: View | null, tell: (frame: Frame, room: Size) => void) {
  let last = '';
  const look = () =>
    measureInLayers(element, (frame, room) => {
      const seen = JSON.stringify([frame, room]);
      if (seen !== last) tell(frame, room);
      last = seen;
    });
  look();
  const timer = setInterval(look, PAUSE);
  return () => clearInterval(timer);
}
