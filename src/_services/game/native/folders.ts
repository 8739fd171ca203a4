import { files } from '@/platform/files';
import type { GameNativeEntry } from './types';

/** The phone's own files, where it has some. */
export function phoneFiles() {
  if (!files) throw new Error('No files here');
  return files;
}

const inDocuments = (...names: string[]) => [phoneFiles().documents.replace(/\/$/, ''), ...names].join('/');

/** All games that the phone serves to itself. */
export const gamesFolder = () => inDocuments('games');
export const providerFolder = (provider: string) => inDocuments('games', safe(provider));
export const installedMetaFile = (provider: string) => `${providerFolder(provider)}/${provider}.meta.json`;
/** Where packages are unpacked, out of the reach of games that run. */
export const workFolder = (name: string) => inDocuments('unpacking', safe(name));

/** What the app's store calls a game's package. */
export const getOdrTag = (provider: string, gid: string) => `${provider}.${gid}`;

/** A game's folder beneath its provider's. */
export function folderName(provider: string, gid: string, { bundleName }: GameNativeEntry = {}) {
  switch (provider) {
    case 'pgp':
      return safe(bundleName);
    case 'pn':
      return safe(gid.replace('_pn', ''));
    case 'eg_rt':
      return `games.${safe(gid.replace('_rt_mobile', ''))}`;
    default:
      return safe(gid);
  }
}

/** Names come from servers, and become folders that are written and deleted. */
export function safe(name: unknown) {
  if (typeof name !== 'string' || !name || /[/\\]|\.\./.test(name) || name === '.') throw new Error('Not a name');
  return name;
}

/** Puts a finished folder in the place of an older one. */
export async function moveIntoPlace(from: string, to: string) {
  const phone = phoneFiles();
  if (!phone.exists(from)) throw new Error('The package lacks its folder');
  if (phone.exists(to)) phone.removeFolder(to);
  await phone.moveFolder(from, to);
}

export function emptyFolder(path: string) {
  const phone = phoneFiles();
  if (phone.exists(path)) phone.removeFolder(path);
  phone.makeFolder(path);
}
