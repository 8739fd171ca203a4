// A browser hands files over without a copy.
export const deleteCopies = (_uris: string[]) => {};
export const deleteOtherCopies = (_uris?: string[]) => {};
export const findPhoto = (_since: number): string | undefined => undefined;
