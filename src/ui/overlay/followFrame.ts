import type { View } from 'react-native';
import { type Frame, measureInLayers, type Size } from '@/ui/layers';

/** Delay between measurements, in ms. */
const INTERVAL = 100;

/**
 * Measures an element repeatedly, and calls `onChange` with its first frame and every change. Frames are relative to
 * the container of all layers. It polls because no event reports that an element has moved, such as below a new error
 * message. Returns a function that stops it.
 */
export function followFrame(element: View | null, onChange: (frame: Frame, container: Size) => void) {
  let lastResult = '';
  const measure = () =>
    measureInLayers(element, (frame, container) => {
      const result = JSON.stringify([frame, container]);
      if (result !== lastResult) onChange(frame, container);
      lastResult = result;
    });
  measure();
  const timer = setInterval(measure, INTERVAL);
  return () => clearInterval(timer);
}
