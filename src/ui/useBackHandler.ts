import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/backButton';

/** Handles the back button while mounted. Older handlers and the default action, closing the app, don't run. */
export function useBackHandler(handler?: () => void) {
  const handle = useEffectEvent(() => handler?.());

  useEffect(
    () =>
      onBackPress(() => {
        handle();
        return true;
      }),
    [],
  );
}

/**
 * `useBackHandler` as a component. The handler that was added last gets the press, so render this component before content
 * with handlers of its own.
 */
export function BackHandler({ onPress }: { onPress: () => void }) {
  useBackHandler(onPress);
  return null;
}
