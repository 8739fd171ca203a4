import { archive } from '@/platform/archive';
import { onDemand } from '@/platform/onDemand';
import {
  checkFileName,
  getFileSystem,
  getFolderName,
  getOdrTag,
  getProviderFolder,
  getWorkFolder,
  recreateFolder,
  replaceFolder,
} from './folders';
import type { GameNativeEntry } from './types';

interface Package {
  provider: string;
  gid: string;
  lang: string;
  /** The game's entry in the provider's list of packages. */
  entry?: GameNativeEntry;
}

export async function fetchAsset(tag: string, fileName: string) {
  if (!onDemand) throw new Error('On-demand resources are not available');
  return onDemand.getAsset(tag, checkFileName(fileName));
}

export async function unpack(file: string, folder: string) {
  if (!archive) throw new Error('Archives cannot be unpacked');
  recreateFolder(folder);
  await archive.unpack(file, folder);
}

/** Running installations by tag. */
const running = new Map<string, Promise<void>>();

/** Parallel calls share one installation. */
export function installGame(game: Package) {
  const tag = getOdrTag(game.provider, game.gid);
  const installation = running.get(tag) ?? install(game, tag).finally(() => running.delete(tag));
  running.set(tag, installation);
  return installation;
}

/** Unpacks to a temporary folder and moves the game last: an interrupted installation leaves no partial game. */
async function install({ provider, gid, lang, entry }: Package, tag: string) {
  const gameFolder = getFolderName(provider, gid, entry);
  const folder = getProviderFolder(provider);
  const unpacked = getWorkFolder(tag);

  await unpack(await fetchAsset(tag, `${gid}.zip`), unpacked);
  // Archives of the provider "pn" contain the game's folder, all others only its files.
  const gamePath = provider === 'pn' ? `${unpacked}/${gameFolder}` : unpacked;
  if (provider === 'pgp') await addLanguage(gamePath, gameFolder, gid, lang);
  if (provider === 'eg_rt') {
    // The game looks for its language pack in a folder beside its own.
    const languagePack = getWorkFolder(`${tag}.${lang}`);
    await unpack(await fetchAsset(`${tag}.${lang}`, `${gid}.${lang}.zip`), languagePack);
    await replaceFolder(languagePack, `${folder}/${gameFolder}.${checkFileName(lang)}`);
  }
  await replaceFolder(gamePath, `${folder}/${gameFolder}`);
}

/** Unpacks a language pack into a game of the provider "pgp". */
async function addLanguage(gamePath: string, gameFolder: string, gid: string, lang: string) {
  const files = getFileSystem();
  const pack = `${gamePath}/${gameFolder}_language-${checkFileName(lang)}`;
  await unpack(await fetchAsset(`${getOdrTag('pgp', gid)}_language-${lang}`, `${gid}_language-${lang}.zip`), pack);
  if (lang === 'en') return;
  files.makeFolder(`${gamePath}/mobile/packages`);
  for (const file of [`${lang}_GUI_mobile.json`, `${lang}_mobile.json`]) {
    await files.copy(`${pack}/mobile/packages/${file}`, `${gamePath}/mobile/packages/${file}`);
  }
}
