import type { Id } from '@/core/http/readers';
import type { UploadFile } from '@/platform/upload';
import type { UploadedFile } from './records';

/** Purpose of an upload, which decides the endpoint. */
export enum ETargetUpload {
  VERIFICATION = 0,
}

export interface FileUploadQueueItem {
  files: UploadFile[];
  /** Name of the upload area. */
  identifier: Id;
  /** Payment method that the files belong to. */
  paymentGroup?: Id;
  complete: boolean;
  /** From 0 to 1. */
  progress: number;
  /** Error from uploading the files or from saving them as a document. */
  error: string;
  /** Server response to all files, once complete. */
  response?: UploadedFile;
}

export interface ProfileFileUploaderState {
  queue: FileUploadQueueItem[];
}

export const profileFileUploaderState: ProfileFileUploaderState = {
  queue: [],
};
