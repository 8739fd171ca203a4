import { archive } from '@/platform/archive';
import { onDemand } from '@/platform/onDemand';
import {
  emptyFolder,
  folderName,
  getOdrTag,
  moveIntoPlace,
  phoneFiles,
  providerFolder,
  safe,
  workFolder,
} from './folders';
import type { GameNativeEntry } from './types';

interface Package {
  provider: string;
  gid: string;
  lang: string;
  /** What the app's own list says of the game. */
  entry?: GameNativeEntry;
}

export async function fetchAsset(tag: string, fileName: string) {
  if (!onDemand) throw new Error('No packages here');
  return onDemand.getAsset(tag, safe(fileName));
}

export async function unpack(file: string, folder: string) {
  if (!archive) throw new Error('Nothing unpacks here');
  emptyFolder(folder);
  await archive.unpack(file, folder);
}

const running = new Map<string, Promise<void>>();

/** Fetches a game with its language. Who asks while that goes on waits for the same package. */
export function installGame(game: Package) {
  const name = getOdrTag(game.provider, game.gid);
  const work = running.get(name) ?? install(game, name).finally(() => running.delete(name));
  running.set(name, work);
  return work;
}

/** Everything is made ready aside. The last step puts the game in its place, and only that makes it count as there. */
async function install({ provider, gid, lang, entry }: Package, name: string) {
  const place = folderName(provider, gid, entry);
  const folder = providerFolder(provider);
  const work = workFolder(name);

  await unpack(await fetchAsset(name, `${gid}.zip`), work);
  // These archives hold the game's folder itself.
  const game = provider === 'pn' ? `${work}/${place}` : work;
  if (provider === 'pgp') await addLanguage(game, place, gid, lang);
  if (provider === 'eg_rt') {
    const words = workFolder(`${name}.${lang}`);
    await unpack(await fetchAsset(`${name}.${lang}`, `${gid}.${lang}.zip`), words);
    await moveIntoPlace(words, `${folder}/${place}.${safe(lang)}`);
  }
  await moveIntoPlace(game, `${folder}/${place}`);
}

/** This provider's games look for their words in two places. */
async function addLanguage(game: string, bundleName: string, gid: string, lang: string) {
  const phone = phoneFiles();
  const pack = `${game}/${bundleName}_language-${safe(lang)}`;
  await unpack(await fetchAsset(`${getOdrTag('pgp', gid)}_language-${lang}`, `${gid}_language-${lang}.zip`), pack);
  if (lang === 'en') return;
  phone.makeFolder(`${game}/mobile/packages`);
  for (const file of [`${lang}_GUI_mobile.json`, `${lang}_mobile.json`]) {
    await phone.copy(`${pack}/mobile/packages/${file}`, `${game}/mobile/packages/${file}`);
  }
}
