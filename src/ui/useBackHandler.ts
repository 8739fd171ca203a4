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

/** `useBackHandler` as a component. Later siblings can override it, unlike the hook in their parent. */
export function BackHandler({ onPress }: { onPress: () => void }) {
  useBackHandler(onPress);
  return null;
}
