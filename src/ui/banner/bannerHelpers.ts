export const delay = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** Returns a key that is unique unless called twice within a millisecond. */
export const generateKey = (prefix = '') => `${prefix}_${Date.now()}`;

/** Replaces the only two HTML entities that the server uses in plain texts. */
export const replaceHtmlEntities = (text: string) => text.replace(/&nbsp;/gi, '\u00a0').replace(/&amp;/gi, '&');
