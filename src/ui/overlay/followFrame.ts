import type { View } from 'react-native';
import { type Frame, measureInLayers, type Size } from '@/ui/layers';

/** In ms. */
const INTERVAL = 100;

/** Calls `onChange` with an element's frame in the container of all layers, now and whenever it changes. */
export function followFrame(element: View | null, onChange: (frame: Frame, container: Size) => void) {
  let lastResult = '';
  const measure = () =>
    measureInLayers(element, (frame, container) => {
      const result = JSON.stringify([frame, container]);
      if (result !== lastResult) onChange(frame, container);
      lastResult = result;
    });
  measure();
  // No event reports that an element has moved, such as below a new error message.
  const timer = setInterval(measure, INTERVAL);
  return () => clearInterval(timer);
}
