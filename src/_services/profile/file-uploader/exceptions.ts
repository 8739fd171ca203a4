/** The upload request failed, or its response was unreadable. */
export class UploadFailedException extends Error {
  constructor() {
    super('Upload failed');
  }
}
