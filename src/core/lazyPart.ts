import { createPath } from 'history';
// biome-ignore lint/plugin: only this file may use React's `lazy`, since it retries failed imports
import { type ComponentType, lazy } from 'react';
import { openNewestPage } from '@/platform/newestPage';
import { waitForNetworkState } from '@/platform/reachability';
import { createBackoff } from './backoff';
import { logFailure } from './log';
import { history } from './routing/history';

/** Like React's `lazy`, but retries failed imports. */
export function lazyPart<Props>(
  load: () => Promise<ComponentType<Props>>,
  getLoaded: () => ComponentType<Props> | undefined = () => undefined,
) {
  type Part = { default: ComponentType<Props> };
  return lazy<ComponentType<Props>>(() => {
    const loaded = getLoaded();
    // A synchronous `then` keeps React from showing the fallback for a moment.
    // biome-ignore lint/suspicious/noThenProperty: see above
    if (loaded) return { then: (show: (part: Part) => void) => show({ default: loaded }) } as Promise<Part>;
    return loadPart(load).then((part) => ({ default: part }));
  });
}

/** Like `lazyPart`, but starts loading immediately. For components of the first page. */
export function preloadedLazy<Props>(load: () => Promise<ComponentType<Props>>) {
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

/** Imports a module, and retries until that succeeds. */
export async function loadPart<Part>(load: () => Promise<Part>) {
  const nextDelay = createBackoff(1_000, 30_000);
  while (true) {
    try {
      return await load();
    } catch (error) {
      logFailure(error);
      await new Promise((resolve) => setTimeout(resolve, nextDelay()));
      await waitForNetworkState({ up: true });
      // In a browser, the module may be gone because the server has a newer version of the app.
      await openNewestPage(createPath(history.location)).catch(logFailure);
    }
  }
}
