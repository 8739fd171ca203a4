import type { ScriptUpdate } from './scriptUpdate';

export async function restartApp() {
  location.reload();
}

/** For a press while the network is away: the page would give way to the browser's own error page. */
export async function refreshApp() {
  await fetch(location.href, { method: 'HEAD', cache: 'no-store' }).then(restartApp, () => {});
}

/** The page's server always hands out its newest scripts. */
export async function checkForUpdate(): Promise<ScriptUpdate | undefined> {
  return undefined;
}
