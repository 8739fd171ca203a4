import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

/**
 * Reacts when its owner appears, and whenever one of the values is another. All else that the reaction reads is as new
 * as that change. If it returns a function, that cleans up after it.
 */
export function useOnChange(react: () => unknown, ...values: unknown[]) {
  const reactNow = useEffectEvent(react);
  useEffect(() => cleanUpOf(reactNow()), [...values]);
}

/** As `useOnChange`, but before the player sees what has changed: for what measures or places. */
export function useLayoutOnChange(react: () => unknown, ...values: unknown[]) {
  const reactNow = useEffectEvent(react);
  useLayoutEffect(() => cleanUpOf(reactNow()), [...values]);
}

/** Most reactions only dispatch, which returns something, too. */
function cleanUpOf(result: unknown) {
  return typeof result === 'function' ? () => void result() : undefined;
}
