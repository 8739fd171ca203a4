import { reloadAppAsync, requireOptionalNativeModule } from 'expo';
import {
  addUpdatesStateChangeListener,
  checkForUpdateAsync,
  fetchUpdateAsync,
  type Manifest,
  reloadAsync,
  setExtraParamAsync,
} from 'expo-updates';

export interface ScriptUpdate {
  description: string;
  /** In bytes. */
  packageSize: number;
  download: (onProgress: (receivedBytes: number) => void) => Promise<{ install: () => Promise<void> }>;
}

/** What the update service tells beside the list of files. */
interface Details {
  description?: string;
  packageSize?: number | string;
}

const KEY_NAME = 'CodePushDeploymentKey';

/** Loads the app's scripts anew; everything starts again. */
export function restartApp() {
  return reloadAppAsync();
}

/** What a press asks for. A browser has to look for its page first. */
export const refreshApp = () => restartApp();

/**
 * A newer version of the app's scripts, if the update service has one. The phone only takes a list of files that is
 * signed by the certificate of `app.config.ts`, and only files of the hashes that stand in it.
 */
export async function checkForUpdate(): Promise<ScriptUpdate | undefined> {
  const deploymentKey = readDeploymentKey();
  if (!deploymentKey || deploymentKey === KEY_NAME) return;

  await setExtraParamAsync('deployment-key', deploymentKey);
  const { manifest } = await checkForUpdateAsync();
  if (!manifest || !('metadata' in manifest) || !hasHashes(manifest)) return;

  const { description = '', packageSize = 0 }: Details = manifest.metadata;
  const size = Number(packageSize);
  return {
    description,
    packageSize: size,
    async download(onProgress) {
      const progress = addUpdatesStateChangeListener(({ context }) => {
        if (context.isDownloading) onProgress(Math.round(context.downloadProgress * size));
      });
      try {
        await fetchUpdateAsync();
      } finally {
        progress.remove();
      }
      return { install: () => reloadAsync() };
    },
  };
}

/** From the settings that the app was built with. Those of `Constants` change with each downloaded update. */
function readDeploymentKey(): string | undefined {
  const { manifest } = requireOptionalNativeModule('ExponentConstants') ?? {};
  const settings = typeof manifest === 'string' ? JSON.parse(manifest) : manifest;
  return settings?.extra?.[KEY_NAME];
}

/** A file without a hash could be exchanged on its way. */
function hasHashes({ launchAsset, assets }: Extract<Manifest, { metadata: object }>) {
  return [launchAsset, ...assets].every((file) => 'hash' in file && file.hash);
}
