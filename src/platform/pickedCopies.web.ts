// Do nothing: browsers make no copies of picked files.
export const deleteCopies = (_uris: string[]) => {};
export const deleteCopiesExcept = (_uris: string[]) => {};
export const findPhoto = (_since: number): string | undefined => undefined;
