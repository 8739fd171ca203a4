import { logFailure } from '@/core/log';
import { readJson } from '@/core/readJson';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { files } from '@/platform/files';
import { deleteOtherCopies } from '@/platform/pickedCopies';
import { findLostPhoto, type PickedFile } from '@/platform/pickFile';
import { MAX_SIZE } from './screens/documents/fileItems';

const KEY = ELocalStorageKeys.DOCUMENT_PICKING;
/** Time in ms during which an interrupted selection is restored. */
const MAX_AGE = 3_600_000;

type AreaFiles = Record<string, PickedFile[]>;

interface Picking {
  player: string;
  /** URL of the page. */
  place: string;
  /** Files that were already selected on the page. */
  held: AreaFiles;
  /** Upload area that the new file is for. */
  area: string;
  isPhoto: boolean;
}

/** File selection during which the system killed the app. */
let interrupted: Promise<(Picking & { since: number }) | undefined> | undefined;
/** Restored files that the upload areas haven't taken yet. */
let lost: AreaFiles = {};

/** Opens the camera or file picker. Stores the selection first, as Android may kill the app meanwhile to free memory. */
export async function pickFor<Picked>(picking: Picking, open: () => Promise<Picked>) {
  if (!files) return open();
  localStorageManager.setValue(KEY, JSON.stringify({ ...picking, since: Date.now() })).catch(logFailure);
  try {
    return await open();
  } finally {
    localStorageManager.clearValue(KEY).catch(logFailure);
  }
}

/** Reads the interrupted selection when the app starts. If there is none, deletes the copies of selected files. */
export function readInterrupted() {
  interrupted = localStorageManager.getValue(KEY).then((text) => {
    const picking = readJson(text) as (Picking & { since: number }) | undefined;
    if (picking && Date.now() - picking.since < MAX_AGE) return picking;
    forgetPicked();
  });
  interrupted.catch(logFailure);
}

/** Deletes the stored selection and all copies of selected files. */
export function forgetPicked() {
  interrupted = undefined;
  lost = {};
  localStorageManager.clearValue(KEY).catch(logFailure);
  deleteOtherCopies();
}

/** Restores the interrupted selection of this player and returns the URL of its page. Works only once. */
export async function findLostPage(player: string) {
  const reading = interrupted;
  interrupted = undefined;
  const picking = await reading;
  if (!picking) return undefined;
  if (picking.player !== player) return forgetPicked();

  const { place, held, area, since, isPhoto } = picking;
  const photo = isPhoto && (await findLostPhoto(since, MAX_SIZE).catch(logFailure));
  const areas = Object.entries(held).filter(([, own]) => own.length);
  lost = Object.fromEntries(areas.map(([name, own]) => [name, own.filter(({ uri }) => files?.exists(uri))]));
  lost[area] = photo ? [photo] : [];
  localStorageManager.clearValue(KEY).catch(logFailure);
  deleteOtherCopies(Object.values(lost).flatMap((own) => own.map(({ uri }) => uri)));
  return place;
}

/** Returns the restored files of an upload area, only once. The list is empty if the files no longer exist. */
export function takeLostFiles(area: string) {
  const { [area]: own, ...others } = lost;
  lost = others;
  return own;
}
