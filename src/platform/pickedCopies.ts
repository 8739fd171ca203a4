import { Directory, File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import { logFailure } from '@/core/log';

const CAMERA = 'ImagePicker';
const SHRUNK = 'ImageManipulator';
/** The folders of the cache into which the pickers and `shrinkPicture` write. */
const FOLDERS = [CAMERA, 'DocumentPicker', SHRUNK];

function filesIn(name: string) {
  const folder = new Directory(Paths.cache, name);
  return folder.exists ? folder.list().filter((entry) => entry instanceof File) : [];
}

const nameOf = (uri: string) => uri.split('/').pop();
const isAmong = ({ uri }: File, uris: string[]) => uris.some((one) => nameOf(one) === nameOf(uri));

function remove(isUnwanted: (file: File) => boolean) {
  try {
    for (const folder of FOLDERS) {
      const unwanted = filesIn(folder).filter(isUnwanted);
      for (const file of unwanted) file.delete();
      // Reading a picture at a smaller size leaves a copy in the cache of pictures, too.
      if (folder === SHRUNK && unwanted.length) Image.clearDiskCache().catch(logFailure);
    }
  } catch (error) {
    logFailure(error);
  }
}

/** Deletes the app's own copies of picked files. */
export const deleteCopies = (uris: string[]) => remove((file) => isAmong(file, uris));

/** Deletes all copies of picked files but these. */
export const deleteOtherCopies = (uris: string[] = []) => remove((file) => !isAmong(file, uris));

/** The photo that the camera has written since that moment, if the phone ended the app before it could be read. */
export function findPhoto(since: number) {
  const written = filesIn(CAMERA).filter(({ size, modificationTime }) => size && (modificationTime ?? 0) >= since);
  // Beside the photo there may be an unfinished copy of it.
  return written.length === 1 ? written[0]?.uri : undefined;
}
