/** One picture at one size, in the formats that the server can make of it. */
export interface ThumbImage {
  original: string;
  avif?: string;
  webp?: string;
}

/** A value for each language code that has one. */
export type ByLang<Value> = Record<string, Value>;
