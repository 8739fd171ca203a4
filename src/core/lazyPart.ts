import { type ComponentType, lazy } from 'react';
import { waitForReachability } from '@/platform/reachability';

/** A component that loads when it is first needed. */
export function lazyPart<Props>(load: () => Promise<ComponentType<Props>>) {
  return lazy(async () => ({ default: await loadPart(load) }));
}

/** In a browser the parts of the app come over the network: without one they wait for it. */
export async function loadPart<Part>(load: () => Promise<Part>) {
  try {
    return await load();
  } catch {
    await waitForReachability({ up: true });
    return load();
  }
}
