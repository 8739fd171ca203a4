import type { Archive } from './archive';

/** Absent: a page has no files of its own. */
export const archive = undefined as Archive | undefined;
