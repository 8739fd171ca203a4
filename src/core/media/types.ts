/** The URLs of a picture in one size, by format. */
export interface ThumbImage {
  original: string;
  avif?: string;
  webp?: string;
}

/** Values by language code. */
export type ByLang<Value> = Record<string, Value>;
