/** The file didn't reach the server. */
export class UploadFailedException extends Error {
  constructor() {
    super('Upload failed');
  }
}
