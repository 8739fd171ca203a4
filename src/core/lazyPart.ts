import { createPath } from 'history';
// biome-ignore lint/plugin: here a lost part is asked for again
import { type ComponentType, lazy } from 'react';
import { openNewestPage } from '@/platform/newestPage';
import { waitForReachability } from '@/platform/reachability';
import { logFailure } from './log';
import { history } from './routing/history';

const FIRST_PAUSE = 1_000;
const LONGEST_PAUSE = 30_000;

/** A component that loads when it is first needed. What `getLoaded` knows by then shows at once. */
export function lazyPart<Props>(
  load: () => Promise<ComponentType<Props>>,
  getLoaded: () => ComponentType<Props> | undefined = () => undefined,
) {
  type Part = { default: ComponentType<Props> };
  return lazy<ComponentType<Props>>(() => {
    const loaded = getLoaded();
    // For a promise React shows the fallback first, and leaves it for a while, even if the promise has ended.
    // biome-ignore lint/suspicious/noThenProperty: it answers at once, as no promise does
    if (loaded) return { then: (show: (part: Part) => void) => show({ default: loaded }) } as Promise<Part>;
    return loadPart(load).then((part) => ({ default: part }));
  });
}

/** One that the first page needs: it begins to load at once, while the splash still waits for the server. */
export function earlyPart<Props>(load: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined;
  const loading = loadPart(load).then((part) => {
    loaded = part;
    return part;
  });
  return lazyPart(
    () => loading,
    () => loaded,
  );
}

/**
 * In a browser the parts of the app come over the network: one that fails is asked for until it is there. A server that
 * has a new version of the app may have the old parts no longer.
 */
export async function loadPart<Part>(load: () => Promise<Part>) {
  for (let pause = FIRST_PAUSE; ; pause = Math.min(pause * 2, LONGEST_PAUSE)) {
    try {
      return await load();
    } catch (error) {
      logFailure(error);
      await new Promise((resolve) => setTimeout(resolve, pause));
      await waitForReachability({ up: true });
      await openNewestPage(createPath(history.location)).catch(logFailure);
    }
  }
}
