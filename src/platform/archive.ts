export interface Archive {
  /** Unpacks a zip file into a folder, over what is there. */
  unpack: (file: string, folder: string) => Promise<void>;
}

/** Absent: this app is built without an unpacker. */
export const archive = undefined as Archive | undefined;
