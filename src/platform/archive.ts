import { File, FileMode } from 'expo-file-system';
import { Platform } from 'react-native';
import { leavesFolder, zipEntries } from './zipEntries';

export interface Archive {
  /** Unpacks a zip file into a folder, over what is there. Refuses one that would write anywhere else. */
  unpack: (file: string, folder: string) => Promise<void>;
}

/** Absent on Android, whose app carries no unpacker: it keeps no games on the phone. */
export const archive: Archive | undefined =
  Platform.OS === 'ios'
    ? {
        unpack: async (file, folder) => {
          if (entriesOf(file).some(leavesFolder)) throw new Error('The archive reaches outside of its folder');
          const { unzip } = await import('react-native-zip-archive');
          await unzip(toPath(file), toPath(folder));
        },
      }
    : undefined;

/** Files are named by addresses, which the libraries for games don't read. */
export const toPath = (address: string) => decodeURIComponent(address.replace(/^file:\/\//, ''));

function entriesOf(address: string) {
  // Packages that the store has fetched can't be written.
  const handle = new File(address).open(FileMode.ReadOnly);
  try {
    return zipEntries(handle.size ?? 0, (offset, length) => {
      handle.offset = offset;
      return handle.readBytes(length);
    });
  } finally {
    handle.close();
  }
}
