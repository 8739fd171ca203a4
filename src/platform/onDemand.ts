import { NativeModule, requireOptionalNativeModule } from 'expo';

/** What belongs to the app, but is fetched from its store only when it is needed. */
export interface OnDemand {
  /** Gives the address of a file, once the resource with this tag is on the phone. */
  getAsset: (tag: string, fileName: string) => Promise<string>;
  /** Tells how far downloads are. */
  onProgress: (listener: (progress: number) => void) => () => void;
}

/** Our own module, in `modules/game-odr-manager`. */
declare class GameODRManager extends NativeModule<{ 'download-progress': (event: { progress: number }) => void }> {
  getAssetByTag(tag: string, fileName: string): Promise<string>;
}

const manager = requireOptionalNativeModule<GameODRManager>('GameODRManager');

/** Absent on Android, whose store keeps nothing for the app. */
export const onDemand: OnDemand | undefined = manager
  ? {
      getAsset: async (tag, fileName) => `file://${encodeURI(await manager.getAssetByTag(tag, fileName))}`,
      onProgress: (listener) => {
        const subscription = manager.addListener('download-progress', ({ progress }) => listener(progress));
        return () => subscription.remove();
      },
    }
  : undefined;
