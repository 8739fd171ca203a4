/*
 * Shares one import of the bundle among its callers through `loading`, and wraps each export as a
 * component.
 */
import type { ComponentProps, ComponentType } from 'react';
import { lazyPart, loadPart } from '@/core/lazyPart';

type Bars = typeof import('./secondBars');

let loading: Promise<Bars> | undefined;
/**
 * Undefined until the import resolves; from then on, the second getter below returns the bar at
 * once.
 */
let loaded: Bars | undefined;

/** Header and tab bar of the second design. */
export function loadSecondBars() {
  loading ??= loadPart(async () => {
    loaded = await import('./secondBars');
    return loaded;
  });
  return loading;
}

export function secondBar<Name extends keyof Bars>(name: Name) {
  const getBar = (bars: Bars) => bars[name] as ComponentType<ComponentProps<Bars[Name]>>;
  return lazyPart(
    async () => getBar(await loadSecondBars()),
    () => loaded && getBar(loaded),
  );
}
