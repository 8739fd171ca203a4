import type { Data } from './sessions';

/** The platform sends HTML with escaped tags. */
export const escapeHtml = (html: string) =>
  html
    .replaceAll('&', '&amp;')
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;')
    .replaceAll('"', '&quot;')
    .replaceAll("'", '&#39;');

/** The platform also escapes the texts that players type, and stores them like that. */
export const escapeTexts = (fields: Data): Data =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [name, typeof value === 'string' ? escapeHtml(value) : value]),
  );
