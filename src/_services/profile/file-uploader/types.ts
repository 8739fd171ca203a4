import type { UploadFile } from '@/platform/upload';
import type { UploadedFile } from './records';

/** What the server is to do with the files. */
export enum ETargetUpload {
  VERIFICATION = 0,
}

export interface FileUploadQueueItem {
  files: UploadFile[];
  /** The upload area that this upload belongs to. */
  identifier: string;
  /** Of the payment method that the files are about. */
  paymentGroup?: string;
  complete: boolean;
  /** From 0 to 1. */
  progress: number;
  /** Why the upload failed; or, once it is complete, why what came of it could not be saved. */
  error: string;
  /** The server's answer once complete. */
  response?: UploadedFile;
}

export interface ProfileFileUploaderState {
  queue: FileUploadQueueItem[];
}

export const profileFileUploaderState: ProfileFileUploaderState = {
  queue: [],
};
