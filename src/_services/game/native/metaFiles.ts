import {
  getFileSystem,
  getFolderName,
  getInstalledMetaFile,
  getProviderFolder,
  getWorkFolder,
  recreateFolder,
  replaceFolder,
} from './folders';
import { fetchAsset, unpack } from './install';
import type { GameNativeEntry, GamesMetaFile } from './types';

type Games = GamesMetaFile['games'];

/**
 * Creates a provider's folder if needed. Returns the path of the JSON file that lists the provider's packages for this
 * version of the app, or undefined for "eg", whose games have no packages of their own.
 */
export async function checkAndCopyMetaFile(provider: string) {
  const files = getFileSystem();
  const getBundledPath = (name: string) => `${files.bundle.replace(/\/$/, '')}/${name}`;
  if (provider === 'eg') {
    // A single package with all games of this provider is bundled with the app.
    if (!files.exists(getBundledPath('evolution.zip'))) return;
    await unpack(getBundledPath('evolution.zip'), getWorkFolder('eg'));
    files.makeFolder(getProviderFolder('eg'));
    await replaceFolder(getWorkFolder('eg'), `${getProviderFolder('eg')}/eg`);
    return;
  }
  const isNew = !files.exists(getInstalledMetaFile(provider));
  const available = await fetchAsset(`${provider}.meta`, `${provider}.meta.json`);
  if (isNew) {
    const launcher = getBundledPath(`${provider}-launcher.zip`);
    if (files.exists(launcher)) await unpack(launcher, getProviderFolder(provider));
    else recreateFolder(getProviderFolder(provider));
    // Copied last, so that an interrupted setup starts over.
    await files.copy(available, getInstalledMetaFile(provider));
  }
  return available;
}

export async function readGames(file: string): Promise<Games> {
  const { games }: GamesMetaFile = JSON.parse(await getFileSystem().read(file));
  if (!games || typeof games !== 'object') throw new Error('Invalid list of games');
  return games;
}

/** Adds newly available games to a provider's meta file, which also lists games that aren't installed. */
export function addNewGames(provider: string, listed: Games, available: Games): Games {
  const isInstalled = (gid: string, entry: GameNativeEntry) =>
    getFileSystem().exists(`${getProviderFolder(provider)}/${getFolderName(provider, gid, entry)}`);
  const added = Object.entries(available).flatMap(([gid, entry]) => {
    if (listed[gid]) return [];
    // The version of an installed game is unknown here. Without a version, the game counts as outdated.
    const { version, ...rest } = entry;
    return [[gid, isInstalled(gid, entry) ? rest : entry] as const];
  });
  const games = { ...listed, ...Object.fromEntries(added) };
  if (added.length) writeMetaFile(provider, games);
  return games;
}

export function writeMetaFile(provider: string, games: Games) {
  getFileSystem().write(getInstalledMetaFile(provider), JSON.stringify({ games } satisfies GamesMetaFile));
}
