import { NativeEventEmitter, NativeModules, Platform } from 'react-native';

/** What belongs to the app, but is fetched from its store only when it is needed. */
export interface OnDemand {
  /** Gives the address of a file, once the resource with this tag is on the phone. */
  getAsset: (tag: string, fileName: string) => Promise<string>;
  /** Tells how far downloads are. */
  onProgress: (listener: (progress: number) => void) => () => void;
}

const { GameODRManager } = NativeModules;

/** Absent on Android, and in an iOS app that was built without the module. */
export const onDemand: OnDemand | undefined =
  Platform.OS === 'ios' && GameODRManager
    ? {
        getAsset: async (tag, fileName) => {
          const path: string = await GameODRManager.getAssetByTag(tag, fileName);
          return path.startsWith('/') ? `file://${encodeURI(path)}` : path;
        },
        onProgress: (listener) => {
          const events = new NativeEventEmitter(GameODRManager);
          const subscription = events.addListener('download-progress', ({ progress }) => listener(progress));
          return () => subscription.remove();
        },
      }
    : undefined;
