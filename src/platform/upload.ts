export interface UploadFile {
  /** The file's address on this phone. */
  uri: string;
  /** Its MIME type. */
  type: string;
  name: string;
}

/** Adds a file of the phone to a form. */
export async function appendFile(form: FormData, field: string, file: UploadFile) {
  // The phone's forms read the file themselves when they are sent.
  form.append(field, file as unknown as Blob);
}
