/*
 * Turns picked files into the items that an upload area lists, and works out what each item shows.
 * `createFileItems` checks size and duplicates once and stores the error text in the item.
 * `readFileState` later combines that stored error with the progress of the area's upload, if
 * there is one.
 */
import type { PickedFile } from '@/platform/pickFile';
import type { FileUploadQueueItem } from '../../../file-uploader/types';

export enum EFileStatuses {
  WAITING = 'waiting',
  LOADING = 'loading',
  LOADED = 'loaded',
  ERROR_OTHER = 'errorOther',
}

export interface FileItem {
  _id: string;
  file: PickedFile;
  /** Empty if the file can be uploaded. */
  error: string;
}

/** In bytes. */
export const MAX_SIZE = 5_120_000;
const ALLOWED_TYPES = ['image/jpg', 'image/png', 'image/jpeg', 'application/pdf'];

interface PickingTexts {
  fileToBig: string;
  fileAlreadyAdded: string;
}

/**
 * A file without a type is refused, as the empty default isn't in the list.
 */
export const isAllowedType = ({ type = '' }: PickedFile) => ALLOWED_TYPES.includes(type);

export function createFileItems(picked: PickedFile[], existing: FileItem[], texts: PickingTexts): FileItem[] {
  // Compares sizes, since the same photo can get a new name each time.
  const isDuplicate = ({ fileSize }: PickedFile) =>
    Boolean(fileSize) && existing.some(({ file }) => file.fileSize === fileSize);
  const findError = (file: PickedFile) => {
    // A file of exactly `MAX_SIZE` bytes passes, and so does one of unknown size, which counts as
    // 0.
    if ((file.fileSize ?? 0) > MAX_SIZE) return texts.fileToBig;
    return isDuplicate(file) ? texts.fileAlreadyAdded : '';
  };
  return picked.map((file) => ({ _id: Math.random().toString(36).slice(2), file, error: findError(file) }));
}

export function readFileState({ error }: FileItem, upload?: FileUploadQueueItem) {
  // The item's own error wins over one from the upload.
  const shownError = error || upload?.error || '';
  if (shownError) return { status: EFileStatuses.ERROR_OTHER, error: shownError, loadPercent: 100 };
  if (!upload) return { status: EFileStatuses.WAITING, error: '', loadPercent: 0 };
  if (upload.complete) return { status: EFileStatuses.LOADED, error: '', loadPercent: 100 };
  // `progress` is a fraction: 0.25 gives 25 percent.
  return { status: EFileStatuses.LOADING, error: '', loadPercent: upload.progress * 100 };
}
