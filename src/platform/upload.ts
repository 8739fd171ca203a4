export interface UploadFile {
  /** Local URL of the file. */
  uri: string;
  type: string;
  name: string;
}

/** Appends a local file to a form. */
export async function appendFile(form: FormData, field: string, file: UploadFile) {
  // React Native reads the file when it sends the form.
  form.append(field, file as unknown as Blob);
}
