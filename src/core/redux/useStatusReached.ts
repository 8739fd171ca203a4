import { useEffect, useEffectEvent, useRef } from 'react';
import type { ERequestStatus } from './requestStatus';

/** Reacts to each request that comes to the wanted status while the screen is there, not to one that had before. */
export function useStatusReached(status: ERequestStatus, wanted: ERequestStatus, react: () => void) {
  const reactNow = useEffectEvent(react);
  const last = useRef(status);
  useEffect(() => {
    if (status !== last.current && status === wanted) reactNow();
    last.current = status;
  }, [status, wanted]);
}
