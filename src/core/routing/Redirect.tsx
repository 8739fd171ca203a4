import { useEffect, useEffectEvent } from 'react';
import { historyInstance } from './history';
import { useMakeUrl } from './hooks';
import { useLocation } from './Router';

/** Stands where there is no page, and leads to one in the player's language. The way back doesn't lead here again. */
export function Redirect({ to }: { to: string }) {
  const { key } = useLocation();
  const { makeUrl } = useMakeUrl();

  const leave = useEffectEvent(() => {
    const { instance } = historyInstance;
    // Who has gone elsewhere meanwhile stays there.
    if (instance.location.key === key) instance.replace(makeUrl({ to }));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each place is left once
  useEffect(() => leave(), [key, to]);

  return null;
}
