import { Directory, File, Paths } from 'expo-file-system';

/** The app's own files. Every path is an address below one of the two folders. */
export const files = {
  documents: Paths.document.uri,
  bundle: Paths.bundle.uri,

  exists: (path: string) => Paths.info(path).exists,
  read: (path: string) => new File(path).text(),
  write: (path: string, text: string) => new File(path).write(text),
  copy: (from: string, to: string) => new File(from).copy(new File(to)),
  makeFolder: (path: string) => new Directory(path).create({ intermediates: true, idempotent: true }),
  removeFolder: (path: string) => new Directory(path).delete(),
};
