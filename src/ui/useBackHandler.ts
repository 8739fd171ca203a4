import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/backButton';

/**
 * Handles the back button while mounted. Older handlers and the default action, closing the app, run only if the handler
 * returns false.
 */
export function useBackHandler(handler?: () => unknown) {
  const handle = useEffectEvent(() => handler?.() !== false);

  useEffect(() => onBackPress(() => handle()), []);
}

/** `useBackHandler` as a component. Later siblings can override it, unlike the hook in their parent. */
export function BackHandler({ onPress }: { onPress: () => unknown }) {
  useBackHandler(onPress);
  return null;
}
