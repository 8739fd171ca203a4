import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/backButton';

/** Takes the phone's back button while its owner is mounted: the system's own reaction, closing the app, never runs. */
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
