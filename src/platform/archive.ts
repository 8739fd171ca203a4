import { Platform } from 'react-native';

export interface Archive {
  unpack: (file: string, folder: string) => Promise<void>;
}

/** iOS only, since Android stores no games on the phone. */
export const archive: Archive | undefined =
  Platform.OS === 'ios'
    ? {
        unpack: async (file, folder) => {
          const { unzip } = await import('react-native-zip-archive');
          // The library refuses archives with entries outside the folder.
          await unzip(toPath(file), toPath(folder));
        },
      }
    : undefined;

export const toPath = (address: string) => decodeURIComponent(address.replace(/^file:\/\//, ''));
