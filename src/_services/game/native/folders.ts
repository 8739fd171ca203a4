import { files as fileSystem } from '@/platform/files';
import type { GameNativeEntry } from './types';

/** Throws in a browser, which has no file system. */
export function getFileSystem() {
  if (!fileSystem) throw new Error('No file system');
  return fileSystem;
}

const inDocuments = (...names: string[]) => [getFileSystem().documents.replace(/\/$/, ''), ...names].join('/');

/** Folder of all installed games, which the local server serves. */
export const getGamesFolder = () => inDocuments('games');
export const getProviderFolder = (provider: string) => inDocuments('games', checkFileName(provider));
/** File in which the phone notes the installed versions of a provider's packages. */
export const getInstalledMetaFile = (provider: string) => `${getProviderFolder(provider)}/${provider}.meta.json`;
/** Temporary folder for unpacking. The local server doesn't serve it. */
export const getWorkFolder = (name: string) => inDocuments('unpacking', checkFileName(name));

/** Tag of a game's package in the app store's on-demand resources. */
export const getOdrTag = (provider: string, gid: string) => `${provider}.${gid}`;

/** Returns the name of a game's folder within its provider's folder. */
export function getFolderName(provider: string, gid: string, { bundleName }: GameNativeEntry = {}) {
  switch (provider) {
    case 'pgp':
      return checkFileName(bundleName);
    case 'pn':
      return checkFileName(gid.replace('_pn', ''));
    case 'eg_rt':
      return `games.${checkFileName(gid.replace('_rt_mobile', ''))}`;
    default:
      return checkFileName(gid);
  }
}

/** Throws if a name from the server isn't a plain file name, since folders of that name are written and deleted. */
export function checkFileName(name: unknown) {
  if (typeof name !== 'string' || !name || /[/\\]|\.\./.test(name) || name === '.')
    throw new Error('Invalid file name');
  return name;
}

export async function replaceFolder(from: string, to: string) {
  const files = getFileSystem();
  if (!files.exists(from)) throw new Error('Folder missing in the package');
  if (files.exists(to)) files.removeFolder(to);
  await files.moveFolder(from, to);
}

export function recreateFolder(path: string) {
  const files = getFileSystem();
  if (files.exists(path)) files.removeFolder(path);
  files.makeFolder(path);
}
