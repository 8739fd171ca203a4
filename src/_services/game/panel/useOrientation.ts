import { useEffect, useState } from 'react';
import {
  getOrientation,
  lockPortrait,
  type Orientation,
  onOrientation,
  unlockOrientation,
} from '@/platform/orientation';

/** Unlocks the phone's orientation while mounted. An upside-down phone also counts as landscape. */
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

  return { orientation, isLandscape: orientation !== 'PORTRAIT' };
}
