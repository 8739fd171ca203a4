import { type Id, isSameId } from '@/core/http/readers';
import { logFailure } from '@/core/log';
import { readJson } from '@/core/readJson';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { files } from '@/platform/files';
import { deleteCopiesExcept } from '@/platform/pickedCopies';
import { findLostPhoto, type PickedFile } from '@/platform/pickFile';
import { MAX_SIZE } from './screens/documents/fileItems';

const KEY = ELocalStorageKeys.DOCUMENT_PICKING;
/** Time in ms during which an interrupted selection is restored. */
const MAX_AGE = 3_600_000;

type AreaFiles = Record<string, PickedFile[]>;

interface FileSelection {
  player: Id;
  pageUrl: string;
  selectedFiles: AreaFiles;
  /** Upload area that the new file is for. */
  area: Id;
  isPhoto: boolean;
}

/** Restored files that the upload areas haven't taken yet. An empty list means that the area's file is lost. */
let restoredFiles: AreaFiles = {};

/** Stores the selection first, as Android may kill the app while the camera or file picker is open. */
export async function openPicker<Picked>(selection: FileSelection, picker: () => Promise<Picked>) {
  // In a browser the page stays open, so nothing has to be restored.
  if (!files) return picker();
  localStorageManager.setValue(KEY, JSON.stringify({ ...selection, since: Date.now() }));
  try {
    return await picker();
  } finally {
    localStorageManager.clearValue(KEY);
  }
}

async function readInterruptedSelection() {
  const selection = readJson(await localStorageManager.getValue(KEY)) as
    | (FileSelection & { since: number })
    | undefined;
  return selection && Date.now() - selection.since < MAX_AGE ? selection : undefined;
}

export async function deleteOldSelections() {
  if (!(await readInterruptedSelection())) deleteSelections();
}

export function deleteSelections() {
  restoredFiles = {};
  localStorageManager.clearValue(KEY);
  deleteCopiesExcept([]);
}

/** Restores the interrupted selection, if it is this player's, and returns the URL of its page. */
export async function restoreSelection(player: Id) {
  const selection = await readInterruptedSelection();
  if (!selection || !isSameId(selection.player, player)) return deleteSelections();

  const { pageUrl, selectedFiles, area, since, isPhoto } = selection;
  const photo = isPhoto && (await findLostPhoto(since, MAX_SIZE).catch(logFailure));
  restoredFiles = {};
  for (const [name, areaFiles] of Object.entries(selectedFiles)) {
    // Areas that had no files are left out, since an empty list would mean a lost file.
    if (areaFiles.length) restoredFiles[name] = areaFiles.filter(({ uri }) => files?.exists(uri));
  }
  // This area was empty, since only empty areas offer a picker.
  restoredFiles[area] = photo ? [photo] : [];
  localStorageManager.clearValue(KEY);
  deleteCopiesExcept(Object.values(restoredFiles).flatMap((areaFiles) => areaFiles.map(({ uri }) => uri)));
  return pageUrl;
}

export function takeRestoredFiles(area: Id) {
  const { [area]: areaFiles, ...others } = restoredFiles;
  restoredFiles = others;
  return areaFiles;
}
