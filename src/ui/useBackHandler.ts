import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/backButton';

/** Handles the back button while mounted. The default action, closing the app, doesn't run. */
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
 * `useBackHandler` as a component. The newest handler gets the press, and the effects of siblings run in their order: placed
 * before the content, this one comes after the content's own handlers.
 */
export function BackHandler({ onPress }: { onPress: () => void }) {
  useBackHandler(onPress);
  return null;
}
