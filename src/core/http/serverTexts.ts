/** The server's error for a form field. `field` is its name in the form. */
export interface FieldError {
  field: string;
  error: string;
}

/** The server sends one text, a list, or an object with numbered keys. */
const listTexts = (texts: unknown): unknown[] => (typeof texts === 'object' ? Object.values(texts ?? {}) : [texts]);

/** Joins the texts. Other values in the list, such as flags, are ignored. */
export const joinTexts = (texts: unknown, separator = ', ') =>
  listTexts(texts)
    .filter((text) => typeof text === 'string')
    .join(separator);

export const firstText = (texts: unknown) => joinTexts(listTexts(texts).slice(0, 1));

/** Joins the texts of all fields. */
export const joinErrors = (errors: object = {}, separator = ', ') =>
  Object.values(errors)
    .map((texts) => joinTexts(texts, separator))
    .filter(Boolean)
    .join(separator);

/** Returns one error for each field, with its texts joined. */
export const parseFieldErrors = (errors: object = {}): FieldError[] =>
  Object.entries(errors).map(([field, texts]) => ({ field, error: joinTexts(texts) }));
