export interface FileUploadQueueItem {
  /** The upload area that this upload belongs to. */
  identifier: string;
  complete: boolean;
  /** From 0 to 1. */
  progress: number;
  error: string;
  /** The server's answer once complete. */
  response?: { document_md5: string };
}

export interface ProfileFileUploaderState {
  queue: FileUploadQueueItem[];
}

export const profileFileUploaderState: ProfileFileUploaderState = {
  queue: [],
};
