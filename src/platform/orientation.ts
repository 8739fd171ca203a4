import {
  addOrientationChangeListener,
  getOrientationAsync,
  lockAsync,
  Orientation as NativeOrientation,
  OrientationLock,
} from 'expo-screen-orientation';

export type Orientation = 'portrait' | 'landscape';

function read(orientation: NativeOrientation): Orientation {
  const isLandscape = [NativeOrientation.LANDSCAPE_LEFT, NativeOrientation.LANDSCAPE_RIGHT].includes(orientation);
  return isLandscape ? 'landscape' : 'portrait';
}

export const getOrientation = async () => read(await getOrientationAsync());

export function onOrientation(handler: (orientation: Orientation) => void) {
  const subscription = addOrientationChangeListener(({ orientationInfo }) =>
    handler(read(orientationInfo.orientation)),
  );
  return () => subscription.remove();
}

export const unlockOrientation = () => lockAsync(OrientationLock.ALL);

export const lockPortrait = () => lockAsync(OrientationLock.PORTRAIT);
