import { useEffect, useState } from 'react';
import { loadPart } from '@/core/lazyPart';
import { logFailure } from '@/core/log';

export type PhoneData = typeof import('./phoneData');

let data: PhoneData | undefined;

/** Number formats and flags, loaded with the first phone field. Undefined while loading. */
export function usePhoneData() {
  const [loadedData, setLoadedData] = useState(data);
  useEffect(() => {
    // Another field may have loaded the data in the meantime; the import is cached then.
    if (loadedData) return;
    loadPart(() => import('./phoneData'))
      .then((part) => {
        data = part;
        setLoadedData(part);
      })
      .catch(logFailure);
  }, [loadedData]);
  return loadedData;
}
