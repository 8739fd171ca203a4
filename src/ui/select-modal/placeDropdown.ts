import { FIELD_HEIGHT, ROW_HEIGHT } from './SelectModalContext';

interface Field {
  x: number;
  y: number;
  width: number;
}

export interface DropdownOptions {
  /** Offset from the field's top left corner to that of the dropdown. */
  offset: { x: number; y: number };
  maxHeight: number;
  /** Height of all options. */
  contentHeight: number;
}

/** The space that the dropdown may fill. */
export interface DropdownPlace {
  left: number;
  top: number;
  width: number;
  height: number;
  isAbove: boolean;
}

/** Minimum distance from the upper and lower edge of the screen. */
const MARGIN = 32;

/**
 * Places the dropdown below the field, or above it if less than two rows fit below, or if all options fit only above.
 */
export function placeDropdown(
  { x, y, width }: Field,
  containerHeight: number,
  options: DropdownOptions,
): DropdownPlace {
  const { offset, maxHeight, contentHeight } = options;
  const left = x + offset.x;
  const top = y + offset.y;
  const heightBelow = Math.min(maxHeight, containerHeight - MARGIN - top);
  // The offset is mirrored: the dropdown's bottom edge is `offset.y` above the field's.
  const bottom = y + FIELD_HEIGHT - offset.y;
  const heightAbove = Math.min(maxHeight, bottom - MARGIN);
  const requiredBelow = contentHeight <= heightAbove ? contentHeight : 2 * ROW_HEIGHT;
  if (heightBelow >= requiredBelow) return { left, top, width, height: heightBelow, isAbove: false };
  return { left, top: bottom - heightAbove, width, height: heightAbove, isAbove: true };
}
