export const delay = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** A name that no earlier call has given, but for one in the same millisecond. */
export const generateKey = (prefix = '') => `${prefix}_${Date.now()}`;

/** The two references that the server writes into plain texts. */
export const replaceHtmlEntities = (text: string) => text.replace(/&nbsp;/gi, '\u00a0').replace(/&amp;/gi, '&');
