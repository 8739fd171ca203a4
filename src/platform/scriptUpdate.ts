import { reloadAppAsync } from 'expo';

export interface ScriptUpdate {
  description: string;
  /** In bytes. */
  packageSize: number;
  download: (onProgress: (receivedBytes: number) => void) => Promise<{ install: () => Promise<void> }>;
}

/** Loads the app's scripts anew; everything starts again. */
export function restartApp() {
  return reloadAppAsync();
}

/** A newer version of the app's scripts, if the update service has one. */
export async function checkForUpdate(_deploymentKey: string): Promise<ScriptUpdate | undefined> {
  return undefined;
}
