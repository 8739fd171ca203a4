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
