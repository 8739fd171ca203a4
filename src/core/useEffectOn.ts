import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

/**
 * An effect that runs on mount and whenever one of the given values changes. Unlike with `useEffect`, the callback may
 * read other values without listing them.
 */
export function useEffectOn(callback: () => unknown, ...values: unknown[]) {
  const onChange = useEffectEvent(callback);
  useEffect(() => toCleanup(onChange()), [...values]);
}

export function useLayoutEffectOn(callback: () => unknown, ...values: unknown[]) {
  const onChange = useEffectEvent(callback);
  useLayoutEffect(() => toCleanup(onChange()), [...values]);
}

/** Most callbacks return the result of a dispatch, which isn't a cleanup function. */
function toCleanup(result: unknown) {
  return typeof result === 'function' ? () => void result() : undefined;
}
