import { archive } from '@/platform/archive';
import {
  emptyFolder,
  folderName,
  installedMetaFile,
  moveIntoPlace,
  phoneFiles,
  providerFolder,
  workFolder,
} from './folders';
import { fetchAsset, unpack } from './install';
import type { GameNativeEntry, GamesMetaFile } from './types';

type Games = GamesMetaFile['games'];

/** Readies a provider's folder, and gives the address of the app's list of its packages. */
export async function checkAndCopyMetaFile(provider: string) {
  const phone = phoneFiles();
  const bundled = (name: string) => `${phone.bundle.replace(/\/$/, '')}/${name}`;
  if (provider === 'eg') {
    // All of this provider's games are one package, which comes with the app.
    if (!phone.exists(bundled('evolution.zip'))) return;
    await unpack(bundled('evolution.zip'), workFolder('eg'));
    phone.makeFolder(providerFolder('eg'));
    await moveIntoPlace(workFolder('eg'), `${providerFolder('eg')}/eg`);
    return;
  }
  const isNew = !phone.exists(installedMetaFile(provider));
  const offered = await fetchAsset(`${provider}.meta`, `${provider}.meta.json`);
  if (isNew) {
    emptyFolder(providerFolder(provider));
    const launcher = bundled(`${provider}-launcher.zip`);
    if (phone.exists(launcher)) await archive?.unpack(launcher, providerFolder(provider));
    // The last step: without the list the folder counts as new.
    await phone.copy(offered, installedMetaFile(provider));
  }
  return offered;
}

export async function readGames(file: string): Promise<Games> {
  const { games }: GamesMetaFile = JSON.parse(await phoneFiles().read(file));
  if (!games || typeof games !== 'object') throw new Error('The list holds no games');
  return games;
}

/** Adds the games that have been offered since to those that are installed. */
export function addOffered(provider: string, installed: Games, offered: Games): Games {
  const isThere = (gid: string, entry: GameNativeEntry) =>
    phoneFiles().exists(`${providerFolder(provider)}/${folderName(provider, gid, entry)}`);
  const added = Object.entries(offered).flatMap(([gid, entry]) => {
    if (installed[gid]) return [];
    // Nobody knows how old a package is that no list names.
    const { version, ...rest } = entry;
    return [[gid, isThere(gid, entry) ? rest : entry] as const];
  });
  const games = { ...installed, ...Object.fromEntries(added) };
  if (added.length) writeInstalled(provider, games);
  return games;
}

export function writeInstalled(provider: string, games: Games) {
  phoneFiles().write(installedMetaFile(provider), JSON.stringify({ games } satisfies GamesMetaFile));
}
