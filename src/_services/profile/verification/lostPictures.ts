import { logFailure } from '@/core/log';
import { readJson } from '@/core/readJson';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { findLostPictures, type PickedFile } from '@/platform/pickFile';
import { MAX_SIZE } from './screens/documents/fileItems';

const KEY = ELocalStorageKeys.DOCUMENT_PICKING;

type AreaFiles = Record<string, PickedFile[]>;

interface Picking {
  player: string;
  /** The page, and what its upload areas hold. */
  place: string;
  held: AreaFiles;
  /** For which area the player picks. */
  area: string;
}

let lost: AreaFiles = {};

/** Opens the camera or a list of files. The phone may end the app to make room for it, and the player comes back later. */
export async function pickFor<Picked>(picking: Picking, open: () => Promise<Picked>) {
  localStorageManager.setValue(KEY, JSON.stringify(picking)).catch(logFailure);
  try {
    return await open();
  } finally {
    localStorageManager.clearValue(KEY).catch(logFailure);
  }
}

/** The page on which this player was picking when the app ended, if there is a picture for it. */
export async function findLostPage(player: string) {
  const picking = readJson((await localStorageManager.getValue(KEY)) ?? '') as Picking | undefined;
  if (picking?.player !== player) return undefined;
  const pictures = await findLostPictures(MAX_SIZE);
  if (!pictures) return undefined;
  await localStorageManager.clearValue(KEY);
  lost = { ...picking.held, [picking.area]: pictures };
  return picking.place;
}

/** What an upload area of that page gets back. */
export function takeLostFiles(area: string) {
  const { [area]: files, ...others } = lost;
  lost = others;
  return files;
}
