import { useEffect, useState } from 'react';
import { loadPart } from '@/core/lazyPart';
import { logFailure } from '@/core/log';

export type PhoneData = typeof import('./phoneData');

let data: PhoneData | undefined;

/** Loads with the first phone field; until then a number is written as it is typed. */
export function usePhoneData() {
  const [loaded, setLoaded] = useState(data);
  useEffect(() => {
    // Another field may have loaded it since this one was drawn, which doesn't know it yet.
    if (loaded) return;
    loadPart(() => import('./phoneData'))
      .then((part) => {
        data = part;
        setLoaded(part);
      })
      .catch(logFailure);
  }, [loaded]);
  return loaded;
}
