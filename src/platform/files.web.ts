import type { Files } from './files';

/** Absent: a page has no files of its own. */
export const files = undefined as Files | undefined;
