import { Platform } from 'react-native';

export interface Archive {
  /**
   * Extracts a zip file into a folder and overwrites existing files. The library refuses archives with entries outside
   * that folder.
   */
  unpack: (file: string, folder: string) => Promise<void>;
}

/** iOS only. Android builds have no unzip library, since they store no games on the phone. */
export const archive: Archive | undefined =
  Platform.OS === 'ios'
    ? {
        unpack: async (file, folder) => {
          const { unzip } = await import('react-native-zip-archive');
          await unzip(toPath(file), toPath(folder));
        },
      }
    : undefined;

/** Converts a file URL into a path. */
export const toPath = (address: string) => decodeURIComponent(address.replace(/^file:\/\//, ''));
