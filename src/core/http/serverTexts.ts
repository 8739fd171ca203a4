export interface FieldError {
  field: string;
  error: string;
}

/** The server sends one text, a list, or an object with numbered keys. */
const listTexts = (texts: unknown): unknown[] => (typeof texts === 'object' ? Object.values(texts ?? {}) : [texts]);

export const joinTexts = (texts: unknown, separator = ', ') =>
  listTexts(texts)
    // The list may also contain other values, such as flags.
    .filter((text) => typeof text === 'string')
    .join(separator);

export const firstText = (texts: unknown) => joinTexts(listTexts(texts).slice(0, 1));

export const joinErrors = (errors: object = {}, separator = ', ') =>
  Object.values(errors)
    .map((texts) => joinTexts(texts, separator))
    .filter(Boolean)
    .join(separator);

export const parseFieldErrors = (errors: object = {}): FieldError[] =>
  Object.entries(errors).map(([field, texts]) => ({ field, error: joinTexts(texts) }));
