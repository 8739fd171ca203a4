import type { ScriptUpdate } from './scriptUpdate';

export async function restartApp() {
  location.reload();
}

/** Reloads the page if it can be reached. Offline, the browser would show its own error page. */
export async function restartFromOfflineScreen() {
  await fetch(location.href, { method: 'HEAD', cache: 'no-store' }).then(restartApp, () => {});
}

/** Always undefined: the server always delivers the newest scripts. */
export async function checkForUpdate(): Promise<ScriptUpdate | undefined> {
  return undefined;
}
