import { File, FileMode } from 'expo-file-system';
import { Platform } from 'react-native';
import { leavesFolder, readEntryNames } from './zipEntries';

export interface Archive {
  /** Extracts a zip file into a folder and overwrites existing files. Throws if an entry lies outside that folder. */
  unpack: (file: string, folder: string) => Promise<void>;
}

/** iOS only. Android builds have no unzip library, since they store no games on the phone. */
export const archive: Archive | undefined =
  Platform.OS === 'ios'
    ? {
        unpack: async (file, folder) => {
          if (readEntries(file).some(leavesFolder)) throw new Error('The archive has entries outside its folder');
          const { unzip } = await import('react-native-zip-archive');
          await unzip(toPath(file), toPath(folder));
        },
      }
    : undefined;

/** Converts a file URL into a path. */
export const toPath = (address: string) => decodeURIComponent(address.replace(/^file:\/\//, ''));

function readEntries(address: string) {
  // Read-only, since on-demand resources can't be opened for writing.
  const handle = new File(address).open(FileMode.ReadOnly);
  try {
    return readEntryNames(handle.size ?? 0, (offset, length) => {
      handle.offset = offset;
      return handle.readBytes(length);
    });
  } finally {
    handle.close();
  }
}
