import type { View } from 'react-native';
import { type Frame, measureInLayers, type Size } from '@/ui/layers';

/** Delay between measurements, in ms. */
const INTERVAL = 100;

/**
 * Measures an element in the container of all layers, and calls `onChange` with the first result and every change. It has
 * to poll, since no event reports all that can move an element, such as a new error message above it. Returns a function
 * that stops it.
 */
export function followFrame(element: View | null, onChange: (frame: Frame, container: Size) => void) {
  let last = '';
  const measure = () =>
    measureInLayers(element, (frame, container) => {
      const current = JSON.stringify([frame, container]);
      if (current !== last) onChange(frame, container);
      last = current;
    });
  measure();
  const timer = setInterval(measure, INTERVAL);
  return () => clearInterval(timer);
}
