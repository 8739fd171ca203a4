/*
 * Combines plain objects into a new one, from left to right.
 */
import type { Data } from './sessions';

const isRecord = (value: unknown): value is Data =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Merges objects recursively. Arrays are concatenated; other values are replaced. */
export function merge(...parts: Data[]): Data {
  const result: Data = {};
  for (const part of parts) {
    for (const [key, value] of Object.entries(part)) {
      const before = result[key];
      // `{ a: { x: 1 }, b: [1] }` and `{ a: { y: 2 }, b: [2] }` give `{ a: { x: 1, y: 2 }, b: [1,
      // 2] }`.
      if (isRecord(before) && isRecord(value)) result[key] = merge(before, value);
      else if (Array.isArray(before) && Array.isArray(value)) result[key] = [...before, ...value];
      else result[key] = value;
    }
  }
  return result;
}
