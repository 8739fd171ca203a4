import { useEffect, useEffectEvent, useRef } from 'react';
import type { ERequestStatus } from './requestStatus';

/** Calls `react` whenever the status changes to `wanted`, but not if it has that value on mount. */
export function useStatusReached(status: ERequestStatus, wanted: ERequestStatus, react: () => void) {
  const reactNow = useEffectEvent(react);
  const last = useRef(status);
  useEffect(() => {
    if (status !== last.current && status === wanted) reactNow();
    last.current = status;
  }, [status, wanted]);
}
