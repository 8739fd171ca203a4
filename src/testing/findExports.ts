import { readdirSync } from 'node:fs';
import { basename, resolve } from 'node:path';

const files = readdirSync('src', { recursive: true, encoding: 'utf8' });

/** All that files of this name export, wherever they stand, under such names. */
export const findExports = <Value extends object>(file: string, name = /./) =>
  files
    .filter((path) => basename(path) === file)
    .flatMap((path) => Object.entries<Value>(require(resolve('src', path))))
    .filter(([key]) => name.test(key))
    .map(([, value]) => value);
