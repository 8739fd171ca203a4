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
 * Handles the back button, unless a component that is rendered after this one does. With `useBackHandler`, a parent
 * would override its children.
 */
export function BackHandler({ onPress }: { onPress: () => void }) {
  useBackHandler(onPress);
  return null;
}
