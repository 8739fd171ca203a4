import { useEffect, useState } from 'react';
import {
  getOrientation,
  lockPortrait,
  type Orientation,
  onOrientation,
  unlockOrientation,
} from '@/platform/orientation';

/** Returns the phone's orientation, and lets the screen rotate while mounted. */
export function useOrientation() {
  const [orientation, setOrientation] = useState<Orientation>('PORTRAIT');

  useEffect(() => {
    let isMounted = true;
    getOrientation().then((initial) => isMounted && initial && setOrientation(initial));
    unlockOrientation();
    const unsubscribe = onOrientation(setOrientation);
    return () => {
      isMounted = false;
      unsubscribe();
      lockPortrait();
    };
  }, []);

  // "PORTRAIT-UPSIDEDOWN" isn't told apart from landscape, since phones hardly ever turn an app upside down.
  return { orientation, isLandscape: orientation !== 'PORTRAIT' };
}
