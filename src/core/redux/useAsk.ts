import { useEffect, useEffectEvent, useState } from 'react';
import { useOnChange } from '@/core/useOnChange';
import { ERequestStatus } from './requestStatus';
import { useStatusReached } from './useStatusReached';

/**
 * Asks for what a screen shows: whenever nobody has asked since the last reset, and once more at the next visit after
 * a failure. It never asks because a list is empty. What it returns is for `Loaded`, which draws how the request goes.
 */
export function useAsk(status: ERequestStatus, ask: () => void) {
  const askNow = useEffectEvent(ask);
  const [failedBefore] = useState(status === ERequestStatus.REJECTED);

  useEffect(() => {
    if (failedBefore) askNow();
  }, [failedBefore]);

  useEffect(() => {
    if (status === ERequestStatus.INIT) askNow();
  }, [status]);

  return { status, retry: ask };
}

/** As `useAsk`, for what is soon out of date: asks at every visit too, and when one of `of` has another value. */
export function useAskAnew(status: ERequestStatus, ask: () => void, ...of: unknown[]) {
  useOnChange(ask, ...of);
  useStatusReached(status, ERequestStatus.INIT, ask);
  return { status, retry: ask };
}
