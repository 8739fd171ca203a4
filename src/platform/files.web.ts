import type { Files } from './files';

/** Undefined: a web page has no file system. */
export const files = undefined as Files | undefined;
