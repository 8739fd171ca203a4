/** A browser keeps a picked file and its converted copy as long as their URLs are valid. */
export function deleteCopies(uris: string[]) {
  for (const uri of uris) URL.revokeObjectURL(uri);
}

// Do nothing: there are no files from before the page was loaded.
export const deleteCopiesExcept = (_uris: string[]) => {};
export const findPhoto = (_since: number): string | undefined => undefined;
