import { useEffect, useState } from 'react';
import {
  getOrientation,
  lockPortrait,
  type Orientation,
  onOrientation,
  unlockOrientation,
} from '@/platform/orientation';

/**
 * Returns the phone's orientation, and unlocks it while the component is mounted. An upside-down phone gets the landscape
 * layout, too.
 */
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
