import type { ScriptUpdate } from './scriptUpdate';

export async function restartApp() {
  location.reload();
}

/** The page's server always hands out its newest scripts. */
export async function checkForUpdate(): Promise<ScriptUpdate | undefined> {
  return undefined;
}
