import { isSameId } from '@/core/http/isSameId';
import { logFailure } from '@/core/log';
import { readJson } from '@/core/readJson';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { files } from '@/platform/files';
import { deleteOtherCopies } from '@/platform/pickedCopies';
import { findLostPhoto, type PickedFile } from '@/platform/pickFile';
import { MAX_SIZE } from './screens/documents/fileItems';

const KEY = ELocalStorageKeys.DOCUMENT_PICKING;
/** A player who comes back later than this, in ms, is not led to the document any more. */
const PATIENCE = 3_600_000;

type AreaFiles = Record<string, PickedFile[]>;

interface Picking {
  player: string;
  /** The page, and what its upload areas hold. */
  place: string;
  held: AreaFiles;
  /** For which area the player picks. */
  area: string;
  isPhoto: boolean;
}

/** What the player was picking when the phone ended the app. */
let interrupted: Promise<(Picking & { since: number }) | undefined> | undefined;
let lost: AreaFiles = {};

/** Opens the camera or a list of files. The phone may end the app to make room for it. */
export async function pickFor<Picked>(picking: Picking, open: () => Promise<Picked>) {
  if (!files) return open();
  localStorageManager.setValue(KEY, JSON.stringify({ ...picking, since: Date.now() })).catch(logFailure);
  try {
    return await open();
  } finally {
    localStorageManager.clearValue(KEY).catch(logFailure);
  }
}

/** For the start of the app. Copies of picked files that nobody will come back for are deleted. */
export function readInterrupted() {
  interrupted = localStorageManager.getValue(KEY).then((text) => {
    const picking = readJson(text) as (Picking & { since: number }) | undefined;
    if (picking && Date.now() - picking.since < PATIENCE) return picking;
    forgetPicked();
  });
  interrupted.catch(logFailure);
}

/** Deletes all copies of picked files, and what is known of them. */
export function forgetPicked() {
  interrupted = undefined;
  lost = {};
  localStorageManager.clearValue(KEY).catch(logFailure);
  deleteOtherCopies();
}

/** The page on which this player was picking when the phone ended the app. It is given once. */
export async function findLostPage(player: string) {
  const reading = interrupted;
  interrupted = undefined;
  const picking = await reading;
  if (!picking) return undefined;
  if (!isSameId(picking.player, player)) return forgetPicked();

  const { place, held, area, since, isPhoto } = picking;
  const photo = isPhoto && (await findLostPhoto(since, MAX_SIZE).catch(logFailure));
  const areas = Object.entries(held).filter(([, own]) => own.length);
  lost = Object.fromEntries(areas.map(([name, own]) => [name, own.filter(({ uri }) => files?.exists(uri))]));
  lost[area] = photo ? [photo] : [];
  localStorageManager.clearValue(KEY).catch(logFailure);
  deleteOtherCopies(Object.values(lost).flatMap((own) => own.map(({ uri }) => uri)));
  return place;
}

/** What an upload area of that page gets back: an empty list if its files are gone. */
export function takeLostFiles(area: string) {
  const { [area]: own, ...others } = lost;
  lost = others;
  return own;
}
