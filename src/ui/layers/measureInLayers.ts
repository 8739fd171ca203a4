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

/** What the layers fill while there are any: the screen without the phone's own bars. */
export const layersRoom = createRef<View>();

/** Tells where an element stands for what is drawn in a layer, and how large that room is. */
export function measureInLayers(element: View | null, tell: (frame: Frame, room: Size) => void) {
  element?.measure((_x, _y, width, height, x, y) => {
    layersRoom.current?.measure((_left, _top, roomWidth, roomHeight, left, top) =>
      tell({ x: x - left, y: y - top, width, height }, { width: roomWidth, height: roomHeight }),
    );
  });
}
