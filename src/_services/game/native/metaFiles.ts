import { archive } from '@/platform/archive';
import {
  folderName,
  getFileSystem,
  installedMetaFile,
  providerFolder,
  recreateFolder,
  replaceFolder,
  workFolder,
} from './folders';
import { fetchAsset, unpack } from './install';
import type { GameNativeEntry, GamesMetaFile } from './types';

type Games = GamesMetaFile['games'];

/**
 * Creates a provider's folder if needed, and returns the path of the JSON file that lists the provider's packages for this
 * version of the app.
 */
export async function checkAndCopyMetaFile(provider: string) {
  const files = getFileSystem();
  const bundled = (name: string) => `${files.bundle.replace(/\/$/, '')}/${name}`;
  if (provider === 'eg') {
    // A single package with all games of this provider is bundled with the app.
    if (!files.exists(bundled('evolution.zip'))) return;
    await unpack(bundled('evolution.zip'), workFolder('eg'));
    files.makeFolder(providerFolder('eg'));
    await replaceFolder(workFolder('eg'), `${providerFolder('eg')}/eg`);
    return;
  }
  const isNew = !files.exists(installedMetaFile(provider));
  const available = await fetchAsset(`${provider}.meta`, `${provider}.meta.json`);
  if (isNew) {
    recreateFolder(providerFolder(provider));
    const launcher = bundled(`${provider}-launcher.zip`);
    if (files.exists(launcher)) await archive?.unpack(launcher, providerFolder(provider));
    // Comes last: without this file an interrupted setup starts over.
    await files.copy(available, installedMetaFile(provider));
  }
  return available;
}

export async function readGames(file: string): Promise<Games> {
  const { games }: GamesMetaFile = JSON.parse(await getFileSystem().read(file));
  if (!games || typeof games !== 'object') throw new Error('Invalid list of games');
  return games;
}

/** Adds games that are missing in the list of installed games, and saves it. */
export function addNewGames(provider: string, installed: Games, available: Games): Games {
  const isInstalled = (gid: string, entry: GameNativeEntry) =>
    getFileSystem().exists(`${providerFolder(provider)}/${folderName(provider, gid, entry)}`);
  const added = Object.entries(available).flatMap(([gid, entry]) => {
    if (installed[gid]) return [];
    // The version of an installed package that wasn't listed is unknown. Without a version it will be updated.
    const { version, ...rest } = entry;
    return [[gid, isInstalled(gid, entry) ? rest : entry] as const];
  });
  const games = { ...installed, ...Object.fromEntries(added) };
  if (added.length) writeInstalledGames(provider, games);
  return games;
}

export function writeInstalledGames(provider: string, games: Games) {
  getFileSystem().write(installedMetaFile(provider), JSON.stringify({ games } satisfies GamesMetaFile));
}
