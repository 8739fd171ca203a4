/*
 * Derives the orientation from the window's size on each render; a square window counts as
 * portrait.
 */
import { useWindowDimensions } from 'react-native';

export enum EOrientation {
  PORTRAIT = 'portrait',
  LANDSCAPE = 'landscape',
}

/** The window's current size and orientation. */
export function useScreenChanger() {
  const { width, height } = useWindowDimensions();
  return { width, height, orientation: width > height ? EOrientation.LANDSCAPE : EOrientation.PORTRAIT };
}
