import { reloadAppAsync, requireOptionalNativeModule } from 'expo';
import {
  addUpdatesStateChangeListener,
  checkForUpdateAsync,
  fetchUpdateAsync,
  type Manifest,
  reloadAsync,
  runtimeVersion,
  setExtraParamAsync,
} from 'expo-updates';

export interface ScriptUpdate {
  description: string;
  /** In bytes. */
  packageSize: number;
  download: (onProgress: (receivedBytes: number) => void) => Promise<{ install: () => Promise<void> }>;
}

/** Our own fields in the update manifest. */
interface Details {
  description?: string;
  packageSize?: number | string;
}

const KEY_NAME = 'CodePushDeploymentKey';

/** Restarts the app with the same scripts. Only `reloadAsync` starts a downloaded update. */
export function restartApp() {
  return reloadAppAsync();
}

/** In a browser, this does nothing while the page can't be reached (`scriptUpdate.web.ts`). */
export const restartFromOfflineScreen = () => restartApp();

/**
 * The phone only accepts a manifest signed with the certificate in `app.config.ts`, and files that match its hashes.
 */
export async function checkForUpdate(): Promise<ScriptUpdate | undefined> {
  const deploymentKey = readDeploymentKey();
  // Builds without a key contain its name instead.
  if (!deploymentKey || deploymentKey === KEY_NAME) return;

  await setExtraParamAsync('deployment-key', deploymentKey);
  const { manifest } = await checkForUpdateAsync();
  if (!manifest || !('metadata' in manifest) || !hasHashes(manifest)) return;
  // The phone would download scripts for another version of the app but never start them.
  if (manifest.runtimeVersion !== runtimeVersion) return;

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
        const { isNew } = await fetchUpdateAsync();
        // Installing would only restart the app.
        if (!isNew) throw new Error('This update is no longer available');
      } finally {
        progress.remove();
      }
      return { install: () => reloadAsync() };
    },
  };
}

/** `Constants` would return the key of the last downloaded update, not the one that the app was built with. */
function readDeploymentKey(): string | undefined {
  const { manifest } = requireOptionalNativeModule('ExponentConstants') ?? {};
  const settings = typeof manifest === 'string' ? JSON.parse(manifest) : manifest;
  return settings?.extra?.[KEY_NAME];
}

/** Without a hash, a file could be replaced on its way. */
function hasHashes({ launchAsset, assets }: Extract<Manifest, { metadata: object }>) {
  return [launchAsset, ...assets].every((file) => 'hash' in file && file.hash);
}
