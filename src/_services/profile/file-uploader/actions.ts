import type { Id } from '@/core/http/readers';
import { defineAction } from '@/core/redux/defineAction';
import type { UploadFile } from '@/platform/upload';
import type { UploadedFile } from './records';
import type { ETargetUpload, FileUploadQueueItem } from './types';

export enum EFileUploaderActionTypes {
  GET_FILE_TO_UPLOAD = '@file_uploader/GET_FILE_TO_UPLOAD',
  REMOVE_FILE_TO_UPLOAD = '@file_uploader/REMOVE_FILE_TO_UPLOAD',
  SET_FILE_TO_UPLOAD_PROGRESS = '@file_uploader/SET_FILE_TO_UPLOAD_PROGRESS',
  SET_FILE_TO_UPLOAD_ERROR = '@file_uploader/SET_FILE_TO_UPLOAD_ERROR',
  SET_FILE_TO_UPLOAD_COMPLETE = '@file_uploader/SET_FILE_TO_UPLOAD_COMPLETE',
}

export interface FileToUpload {
  /** Name of the upload area. */
  uploadIdentifier: Id;
  uploadType: ETargetUpload;
  files: UploadFile[];
  /** Payment method that the files belong to. */
  paymentGroup?: Id;
  /** Called with the whole queue once the upload is complete. */
  cb?: (queue: FileUploadQueueItem[]) => void;
}

/** Uploads the files of an upload area. */
export const getFileToUpload = defineAction(EFileUploaderActionTypes.GET_FILE_TO_UPLOAD, (upload: FileToUpload) => ({
  ...upload,
}));

/** Removes the first upload in the queue whose identifier is in the list. */
export const removeFileToUpload = defineAction(
  EFileUploaderActionTypes.REMOVE_FILE_TO_UPLOAD,
  (uploadIdentifier: Id[]) => ({ uploadIdentifier }),
);

export const setFileToUploadProgress = defineAction(
  EFileUploaderActionTypes.SET_FILE_TO_UPLOAD_PROGRESS,
  (uploadIdentifier: Id, progress: number) => ({ uploadIdentifier, progress }),
);

export const setFileToUploadError = defineAction(
  EFileUploaderActionTypes.SET_FILE_TO_UPLOAD_ERROR,
  (uploadIdentifier: Id, error: string) => ({ uploadIdentifier, error }),
);

export const setFileToUploadComplete = defineAction(
  EFileUploaderActionTypes.SET_FILE_TO_UPLOAD_COMPLETE,
  (uploadIdentifier: Id, response: UploadedFile) => ({ uploadIdentifier, response }),
);
