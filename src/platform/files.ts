import { Directory, File, Paths } from 'expo-file-system';

/** All paths are `file:` URLs. */
export interface Files {
  documents: string;
  /** Read-only folder of files shipped with the app. */
  bundle: string;
  exists: (path: string) => boolean;
  /** In bytes. */
  size: (path: string) => number | undefined;
  read: (path: string) => Promise<string>;
  write: (path: string, text: string) => void;
  copy: (from: string, to: string) => Promise<void>;
  makeFolder: (path: string) => void;
  removeFolder: (path: string) => void;
  /** Atomic. The target must not exist. */
  moveFolder: (from: string, to: string) => Promise<void>;
}

/** Undefined in browsers (`files.web.ts`). */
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
