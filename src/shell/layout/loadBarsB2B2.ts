import type { ComponentProps, ComponentType } from 'react';
import { lazyPart, loadPart } from '@/core/lazyPart';

type Bars = typeof import('./barsB2B2');

let loading: Promise<Bars> | undefined;
/** Once set, the bars render without a fallback. */
let loaded: Bars | undefined;

/** Loads the header and the tab bar of the layout version B2B2, which are in a bundle of their own. */
export function loadBarsB2B2() {
  loading ??= loadPart(async () => {
    loaded = await import('./barsB2B2');
    return loaded;
  });
  return loading;
}

/** Returns the B2B2 header or tab bar as a component that loads when it is rendered. */
export function lazyBarB2B2<Name extends keyof Bars>(name: Name) {
  const getBar = (bars: Bars) => bars[name] as ComponentType<ComponentProps<Bars[Name]>>;
  return lazyPart(
    async () => getBar(await loadBarsB2B2()),
    () => loaded && getBar(loaded),
  );
}
