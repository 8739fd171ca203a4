import type { ComponentProps, ComponentType } from 'react';
import { lazyPart, loadPart } from '@/core/lazyPart';

export type LatePart = typeof import('./afterStart');
/** Reducers, sagas and API classes that the first page doesn't need. */
type Features = LatePart['features'];
export type LateName = Exclude<keyof LatePart, 'features'>;

let resolveFeatures: (features: Features) => void;

export const whenFeaturesLoad = new Promise<Features>((resolve) => {
  resolveFeatures = resolve;
});

/** Resolves when the store has added the features. */
export async function startFeatures(features: Features) {
  resolveFeatures(features);
  // The store has waited for this promise longer, so it continues first.
  await whenFeaturesLoad;
}

let loading: Promise<LatePart> | undefined;
let loaded: LatePart | undefined;

/** Loads everything that the first page doesn't need. */
export function loadAfterStart() {
  loading ??= loadPart(async () => {
    const part = await import('./afterStart');
    await startFeatures(part.features);
    loaded = part;
    return part;
  });
  return loading;
}

/** Returns a component of `afterStart` that loads when it is rendered: `lateComponent('LoginPage')`. */
export function lateComponent<Name extends LateName>(name: Name, { canWait = false } = {}) {
  const getComponent = (part: LatePart) => part[name] as ComponentType<ComponentProps<LatePart[Name]>>;
  return lazyPart(
    async () => {
      // Doesn't start the loading.
      if (canWait) await whenFeaturesLoad;
      return getComponent(await loadAfterStart());
    },
    () => loaded && getComponent(loaded),
  );
}
