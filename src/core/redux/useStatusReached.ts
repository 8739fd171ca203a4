import { useEffect, useEffectEvent, useRef } from 'react';
import type { ERequestStatus } from './requestStatus';

/** Calls `callback` whenever the status changes to `wanted`, but not if it has that value on mount. */
export function useStatusReached(status: ERequestStatus, wanted: ERequestStatus, callback: () => void) {
  const onReached = useEffectEvent(callback);
  const last = useRef(status);
  useEffect(() => {
    if (status !== last.current && status === wanted) onReached();
    last.current = status;
  }, [status, wanted]);
}
