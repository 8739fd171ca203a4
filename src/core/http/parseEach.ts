import { logError } from '@/core/log';

/**
 * A record that can't be read is left out, and the others of its list stay. An answer without the list is a failure; an
 * empty one may come as an empty record.
 */
export function parseEach<From, To>(list: readonly From[] | undefined, parse: (record: From) => To): To[] {
  if (list && Object.keys(list).length === 0) return [];
  if (!Array.isArray(list)) throw new Error('The answer lacks a list');
  return list.flatMap((record: From) => {
    try {
      return [parse(record)];
    } catch (error) {
      logError('A record of the server was left out:', error);
      return [];
    }
  });
}
