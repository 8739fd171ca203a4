import { Directory, File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import { logFailure } from '@/core/log';

const PICTURES = 'ImagePicker';
const SHRUNK_PICTURES = 'ImageManipulator';
/** Cache folders of the pickers and of `shrinkPicture`. */
const FOLDERS = [PICTURES, 'DocumentPicker', SHRUNK_PICTURES];

function listFiles(name: string) {
  const folder = new Directory(Paths.cache, name);
  return folder.exists ? folder.list().filter((entry) => entry instanceof File) : [];
}

// The pickers give each copy a unique name, so comparing the names is enough.
const getName = (uri: string) => uri.split('/').pop();
const isOneOf = ({ uri }: File, uris: string[]) => uris.some((one) => getName(one) === getName(uri));

function deleteWhere(isUnwanted: (file: File) => boolean) {
  try {
    for (const folder of FOLDERS) {
      const unwanted = listFiles(folder).filter(isUnwanted);
      for (const file of unwanted) file.delete();
      // `shrinkPicture` also leaves a copy in the image cache.
      if (folder === SHRUNK_PICTURES && unwanted.length) Image.clearDiskCache().catch(logFailure);
    }
  } catch (error) {
    logFailure(error);
  }
}

export const deleteCopies = (uris: string[]) => deleteWhere((file) => isOneOf(file, uris));

export const deleteCopiesExcept = (uris: string[]) => deleteWhere((file) => !isOneOf(file, uris));

/** Finds a photo that the camera saved after `since`, for an app that Android killed while the camera was open. */
export function findPhoto(since: number) {
  const written = listFiles(PICTURES).filter(({ size, modificationTime }) => size && (modificationTime ?? 0) >= since);
  // If there are several files, any of them could be an incomplete copy.
  return written.length === 1 ? written[0]?.uri : undefined;
}
