import { readdirSync } from 'node:fs';
import { basename, resolve } from 'node:path';

const files = readdirSync('src', { recursive: true, encoding: 'utf8' });

/** Returns the exports of all files with this name. `name` filters them. */
export const findExports = <Value extends object>(file: string, name = /./) =>
  files
    .filter((path) => basename(path) === file)
    .flatMap((path) => Object.entries<Value>(require(resolve('src', path))))
    .filter(([key]) => name.test(key))
    .map(([, value]) => value);
