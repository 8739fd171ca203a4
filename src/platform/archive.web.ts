import type { Archive } from './archive';

/** Undefined: a web page has no file system. */
export const archive = undefined as Archive | undefined;
