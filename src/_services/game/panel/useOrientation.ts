import { useEffect, useState } from 'react';
import {
  getOrientation,
  lockPortrait,
  type Orientation,
  onOrientation,
  unlockOrientation,
} from '@/platform/orientation';

/** Lets the phone be turned while the screen is there. Upside down counts as turned. */
export function useOrientation() {
  const [orientation, setOrientation] = useState<Orientation>('PORTRAIT');

  useEffect(() => {
    let isThere = true;
    getOrientation().then((initial) => isThere && initial && setOrientation(initial));
    unlockOrientation();
    const stop = onOrientation(setOrientation);
    return () => {
      isThere = false;
      stop();
      lockPortrait();
    };
  }, []);

  return { orientation, isLandscape: orientation !== 'PORTRAIT' };
}
