import { createRef } from 'react';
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

/** The view that contains all layers: the screen without system bars. */
export const layersContainer = createRef<View>();

/** Measures an element relative to the container of all layers, and the container itself. */
export function measureInLayers(element: View | null, onMeasure: (frame: Frame, container: Size) => void) {
  element?.measure((_x, _y, width, height, x, y) => {
    layersContainer.current?.measure((_left, _top, containerWidth, containerHeight, left, top) =>
      onMeasure({ x: x - left, y: y - top, width, height }, { width: containerWidth, height: containerHeight }),
    );
  });
}
