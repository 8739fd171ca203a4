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
  paymentGroup?: Id;
  complete: boolean;
  /** From 0 to 1. */
  progress: number;
  error: string;
  response?: UploadedFile;
}

export interface ProfileFileUploaderState {
  queue: FileUploadQueueItem[];
}

export const profileFileUploaderState: ProfileFileUploaderState = {
  queue: [],
};
