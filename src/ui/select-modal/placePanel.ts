import { PRESSABLE_HEIGHT, ROW_HEIGHT } from './SelectModalContext';

interface Field {
  x: number;
  y: number;
  width: number;
}

export interface PanelOptions {
  /** From the field's top left corner to the panel's. */
  offset: { x: number; y: number };
  maxHeight: number;
}

export interface PanelPlace {
  left: number;
  top: number;
  width: number;
  /** The most that the panel takes. */
  height: number;
  isAbove: boolean;
}

const MARGIN = 32;

/** Under the field as far as there is room, or above it where not even two rows would fit. */
export function placePanel({ x, y, width }: Field, roomHeight: number, options: PanelOptions): PanelPlace {
  const { offset, maxHeight } = options;
  const left = x + offset.x;
  const room = roomHeight - y - MARGIN;
  const height = room < maxHeight + offset.y ? room - offset.y : maxHeight;
  if (height >= 2 * ROW_HEIGHT) return { left, top: y + offset.y, width, height, isAbove: false };

  const bottom = y + PRESSABLE_HEIGHT - offset.y;
  const heightAbove = Math.min(maxHeight, bottom - MARGIN);
  return { left, top: bottom - heightAbove, width, height: heightAbove, isAbove: true };
}
