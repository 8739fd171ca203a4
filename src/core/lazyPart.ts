import { type ComponentType, lazy } from 'react';
import { waitForReachability } from '@/platform/reachability';
import { logFailure } from './log';

const FIRST_PAUSE = 1_000;
const LONGEST_PAUSE = 30_000;

/** A component that loads when it is first needed. */
export function lazyPart<Props>(load: () => Promise<ComponentType<Props>>) {
  return lazy(async () => ({ default: await loadPart(load) }));
}

/** In a browser the parts of the app come over the network: one that fails is asked for until it is there. */
export async function loadPart<Part>(load: () => Promise<Part>) {
  for (let pause = FIRST_PAUSE; ; pause = Math.min(pause * 2, LONGEST_PAUSE)) {
    try {
      return await load();
    } catch (error) {
      logFailure(error);
      await new Promise((resolve) => setTimeout(resolve, pause));
      await waitForReachability({ up: true });
    }
  }
}
