import {
  addOrientationChangeListener,
  getOrientationAsync,
  lockAsync,
  Orientation as NativeOrientation,
  OrientationLock,
  unlockAsync,
} from 'expo-screen-orientation';

export type Orientation = 'PORTRAIT' | 'PORTRAIT-UPSIDEDOWN' | 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT';

/** No entry for a phone that lies flat. */
const names: { [Native in NativeOrientation]?: Orientation } = {
  [NativeOrientation.PORTRAIT_UP]: 'PORTRAIT',
  [NativeOrientation.PORTRAIT_DOWN]: 'PORTRAIT-UPSIDEDOWN',
  [NativeOrientation.LANDSCAPE_LEFT]: 'LANDSCAPE-LEFT',
  [NativeOrientation.LANDSCAPE_RIGHT]: 'LANDSCAPE-RIGHT',
};

export const getOrientation = async () => names[await getOrientationAsync()];

export function onOrientation(handler: (orientation: Orientation) => void) {
  const subscription = addOrientationChangeListener(({ orientationInfo }) => {
    const orientation = names[orientationInfo.orientation];
    if (orientation) handler(orientation);
  });
  return () => subscription.remove();
}

export const unlockOrientation = unlockAsync;

export const lockPortrait = () => lockAsync(OrientationLock.PORTRAIT_UP);
