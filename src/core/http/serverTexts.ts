/** The server's error of one form field; `field` is the field's name in the form. */
export interface FieldError {
  field: string;
  error: string;
}

/** The server gives one text or a list of them, which may be written as a record of its places. */
const listTexts = (texts: unknown): unknown[] => (typeof texts === 'object' ? Object.values(texts ?? {}) : [texts]);

/** What else the list may hold, such as a flag, is nothing to read. */
export const joinTexts = (texts: unknown, separator = ', ') =>
  listTexts(texts)
    .filter((text) => typeof text === 'string')
    .join(separator);

export const firstText = (texts: unknown) => joinTexts(listTexts(texts).slice(0, 1));

/** All texts of the record, in the server's order. */
export const joinErrors = (errors: object = {}, separator = ', ') =>
  Object.values(errors)
    .map((texts) => joinTexts(texts, separator))
    .filter(Boolean)
    .join(separator);

/** One entry for each field, with its texts joined. */
export const parseFieldErrors = (errors: object = {}): FieldError[] =>
  Object.entries(errors).map(([field, texts]) => ({ field, error: joinTexts(texts) }));
