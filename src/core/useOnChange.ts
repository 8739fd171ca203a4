import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

/**
 * Runs a callback on mount and whenever one of the values changes, like an effect, but the callback may read other
 * values without listing them. It can return a cleanup function.
 */
export function useOnChange(callback: () => unknown, ...values: unknown[]) {
  const onChange = useEffectEvent(callback);
  useEffect(() => toCleanup(onChange()), [...values]);
}

/** Like `useOnChange`, but as a layout effect, for measuring and positioning. */
export function useLayoutOnChange(callback: () => unknown, ...values: unknown[]) {
  const onChange = useEffectEvent(callback);
  useLayoutEffect(() => toCleanup(onChange()), [...values]);
}

/** Most callbacks return the result of a dispatch, which isn't a cleanup function. */
function toCleanup(result: unknown) {
  return typeof result === 'function' ? () => void result() : undefined;
}
