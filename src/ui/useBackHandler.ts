import { type DependencyList, useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/backButton';

/**
 * Takes the phone's back button while its owner is mounted: the system's own reaction, closing the app, never runs.
 * A change of a dependency puts the handler in front of those that came since.
 */
export function useBackHandler(handler?: () => void, dependencies: DependencyList = []) {
  const handle = useEffectEvent(() => handler?.());

  useEffect(
    () =>
      onBackPress(() => {
        handle();
        return true;
      }),
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller knows them
    dependencies,
  );
}
