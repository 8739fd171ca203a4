import { Platform } from 'react-native';

export interface Archive {
  /** Unpacks a zip file into a folder, over what is there. */
  unpack: (file: string, folder: string) => Promise<void>;
}

/** Absent on Android, whose app carries no unpacker: it keeps no games on the phone. */
export const archive: Archive | undefined =
  Platform.OS === 'ios'
    ? {
        unpack: async (file, folder) => {
          const { unzip } = await import('react-native-zip-archive');
          await unzip(toPath(file), toPath(folder));
        },
      }
    : undefined;

/** Files are named by addresses, which the libraries for games don't read. */
export const toPath = (address: string) => decodeURIComponent(address.replace(/^file:\/\//, ''));
