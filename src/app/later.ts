import type { ComponentProps, ComponentType } from 'react';
import { lazyPart, loadPart } from '@/core/lazyPart';

export type LatePart = typeof import('./afterStart');
type Features = LatePart['features'];
export type LateName = Exclude<keyof LatePart, 'features'>;

let announce: (features: Features) => void;

/** The features' workflows and all that they use, once they have loaded. */
export const whenFeaturesLoad = new Promise<Features>((resolve) => {
  announce = resolve;
});

/** Ends when the store has taken the features in, which it does before anyone else hears of them. */
export async function startFeatures(features: Features) {
  announce(features);
  await whenFeaturesLoad;
}

let loading: Promise<LatePart> | undefined;
let loaded: LatePart | undefined;

/** Everything that the first page doesn't need. */
export function loadAfterStart() {
  loading ??= loadPart(async () => {
    const part = await import('./afterStart');
    await startFeatures(part.features);
    loaded = part;
    return part;
  });
  return loading;
}

/**
 * A page, or another part of the screen, that loads after the first page: `later('LoginPage')`. One that `canWait` has
 * nothing loaded for its sake.
 */
export function later<Name extends LateName>(name: Name, { canWait = false } = {}) {
  const find = (part: LatePart) => part[name] as ComponentType<ComponentProps<LatePart[Name]>>;
  return lazyPart(
    async () => {
      if (canWait) await whenFeaturesLoad;
      return find(await loadAfterStart());
    },
    () => loaded && find(loaded),
  );
}
