import { Directory, File, Paths } from 'expo-file-system';

/** The app's own files. A path is an address below one of the two folders. */
export interface Files {
  /** What the app writes itself. */
  documents: string;
  /** What came with the app; nothing can be written there. */
  bundle: string;
  exists: (path: string) => boolean;
  /** In bytes; absent where there is no such file. */
  size: (path: string) => number | undefined;
  read: (path: string) => Promise<string>;
  write: (path: string, text: string) => void;
  copy: (from: string, to: string) => Promise<void>;
  makeFolder: (path: string) => void;
  removeFolder: (path: string) => void;
  /** In one step; the target isn't there yet. */
  moveFolder: (from: string, to: string) => Promise<void>;
}

export const files: Files | undefined = {
  get documents() {
    return Paths.document.uri;
  },
  get bundle() {
    return Paths.bundle.uri;
  },
  exists: (path) => Paths.info(path).exists,
  size: (path) => new File(path).size ?? undefined,
  read: (path) => new File(path).text(),
  write: (path, text) => new File(path).write(text),
  copy: (from, to) => new File(from).copy(new File(to), { overwrite: true }),
  makeFolder: (path) => new Directory(path).create({ intermediates: true, idempotent: true }),
  removeFolder: (path) => new Directory(path).delete(),
  moveFolder: async (from, to) => new Directory(from).move(new Directory(to)),
};
