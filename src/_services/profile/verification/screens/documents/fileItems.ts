import type { FileUploadQueueItem } from '@/_services/profile/file-uploader/types';
import type { PickedFile } from '@/platform/pickFile';

export enum EFileStatuses {
  WAITING = 'waiting',
  LOADING = 'loading',
  LOADED = 'loaded',
  ERROR_OTHER = 'errorOther',
}

/** A file that the player has picked for an upload area. */
export interface FileItem {
  _id: string;
  file: PickedFile;
  /** Why it can't be sent, before anything was. */
  error: string;
}

/** What the server takes, in bytes. */
export const MAX_SIZE = 5_120_000;
const ALLOWED_TYPES = ['image/jpg', 'image/png', 'image/jpeg', 'application/pdf'];

interface PickingTexts {
  fileToBig: string;
  fileAlreadyAdded: string;
}

/** Whether the server takes files of this type. */
export const isTaken = ({ type = '' }: PickedFile) => ALLOWED_TYPES.includes(type);

/** Takes up what the picker gave, beside all that the screen holds already. Files of other types are left out. */
export function addFiles(picked: PickedFile[], held: FileItem[], texts: PickingTexts): FileItem[] {
  // The picker doesn't always know the size, and two unknown ones say nothing.
  const isHeld = ({ fileSize }: PickedFile) => Boolean(fileSize) && held.some(({ file }) => file.fileSize === fileSize);
  const findError = (file: PickedFile) => {
    if ((file.fileSize ?? 0) > MAX_SIZE) return texts.fileToBig;
    return isHeld(file) ? texts.fileAlreadyAdded : '';
  };
  return picked
    .filter(isTaken)
    .map((file) => ({ _id: Math.random().toString(36).slice(2), file, error: findError(file) }));
}

/** How a file stands: its own error, or else how the upload of its area goes. */
export function readFileState({ error }: FileItem, upload?: FileUploadQueueItem) {
  const shownError = error || upload?.error || '';
  if (shownError) return { status: EFileStatuses.ERROR_OTHER, error: shownError, loadPercent: 100 };
  if (!upload) return { status: EFileStatuses.WAITING, error: '', loadPercent: 0 };
  if (upload.complete) return { status: EFileStatuses.LOADED, error: '', loadPercent: 100 };
  return { status: EFileStatuses.LOADING, error: '', loadPercent: upload.progress * 100 };
}
