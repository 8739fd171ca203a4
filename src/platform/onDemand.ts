import { NativeModule, requireOptionalNativeModule } from 'expo';

/** Resources that the App Store hosts and the app downloads when needed. */
export interface OnDemand {
  /** Downloads the resource with this tag and returns the URL of one of its files. */
  getAsset: (tag: string, fileName: string) => Promise<string>;
  /** The progress goes from 0 to 1. */
  onProgress: (listener: (progress: number) => void) => () => void;
}

/** Our own module, in `modules/game-odr-manager`. */
declare class GameODRManager extends NativeModule<{ 'download-progress': (event: { progress: number }) => void }> {
  getAssetByTag(tag: string, fileName: string): Promise<string>;
}

const manager = requireOptionalNativeModule<GameODRManager>('GameODRManager');

/** iOS only. */
export const onDemand: OnDemand | undefined = manager
  ? {
      getAsset: async (tag, fileName) => `file://${encodeURI(await manager.getAssetByTag(tag, fileName))}`,
      onProgress: (listener) => {
        const subscription = manager.addListener('download-progress', ({ progress }) => listener(progress));
        return () => subscription.remove();
      },
    }
  : undefined;
