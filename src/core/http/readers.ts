import { logError } from '@/core/log';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { UnusableResponseException } from './exceptions';

/**
 * Converts a part of the server's JSON to the type that the app expects. Readers can be combined into a description of
 * a record, from which TypeScript infers its type:
 *
 *     export const invoice = record({
 *       _id: required(text()), // without it, the record is invalid
 *       comment: optional(text()), // may be undefined
 *       amount: number(0), // 0 if absent
 *     });
 *     export type Invoice = Read<typeof invoice>;
 */
export type Reader<Value> = (value: unknown, name?: string) => Value;

export type Read<Description> = Description extends Reader<infer Value> ? Value : never;

type Fields = Record<string, Reader<unknown>>;
/** Fields whose reader can return undefined are optional. `Merged` makes editors show a single object. */
type RecordOf<Shape extends Fields> = {
  [Key in keyof Shape as undefined extends Read<Shape[Key]> ? never : Key]: Read<Shape[Key]>;
} & {
  [Key in keyof Shape as undefined extends Read<Shape[Key]> ? Key : never]?: Read<Shape[Key]>;
} extends infer Merged
  ? { [Key in keyof Merged]: Merged[Key] }
  : never;

/** A number, or a text that contains one. */
export const number =
  (fallback = 0): Reader<number> =>
  (value, name) => {
    if (isAbsent(value) || value === '') return fallback;
    const result = typeof value === 'object' ? Number.NaN : Number(value);
    return Number.isFinite(result) ? result : throwUnexpected('a number', name);
  };

/** A text. `Known` lists the values that the app knows, but the server may send others. */
export const text =
  <Known extends string = string>(fallback: NoInfer<Known> | '' = ''): Reader<Known> =>
  (value, name) => {
    // Some servers send false instead of an absent text.
    if (isAbsent(value) || value === false) return fallback as Known;
    return typeof value === 'string' || typeof value === 'number'
      ? (String(value) as Known)
      : throwUnexpected('a text', name);
  };

/** A text that the server has escaped for HTML, like all that players have typed: "O&#39;Brien" becomes "O'Brien". */
export const escapedText = (): Reader<string> => (value, name) => unescapeHtml(text()(value, name));

/** A text or number that is shown as the server sent it. */
export const textOrNumber = (): Reader<string | number> => (value, name) =>
  typeof value === 'string' || typeof value === 'number' ? value : throwUnexpected('a text or number', name);

/** An id as the server sent it, because some servers only recognise the same type. Compare ids with `isSameId`. */
export type Id = string | number;

export const id = (): Reader<Id> => (value, name) =>
  isAbsent(value) || value === false ? '' : textOrNumber()(value, name);

/** Compares two ids, of which one may be a number and the other a text. */
export const isSameId = (first?: Id | false, second?: Id | false) => String(first) === String(second);

/** A boolean, which the server may send as a number or text. */
export const flag =
  (fallback = false): Reader<boolean> =>
  (value) =>
    isAbsent(value) ? fallback : !['', '0', 'false'].includes(String(value).toLowerCase());

/** Data that the app only passes on. Its type is `unknown`, so that no screen can show it. */
export const unchecked = (): Reader<unknown> => (value) => value ?? undefined;

/** An object with these fields. Other fields are kept unchanged. */
export const record = <Shape extends Fields>(fields: Shape): Reader<RecordOf<Shape>> => {
  const names = Object.keys(fields);
  const readField = (field: unknown, key: string) => fields[key]?.(field, key);
  return (value, name) => {
    // Some servers send an empty object as an empty array.
    if (Array.isArray(value) && value.length) throwUnexpected('a record', name);
    return readFields(toObject(value, name), names, readField) as RecordOf<Shape>;
  };
};

/** An array. The server may send it as an object with numbered keys. Invalid entries are left out. */
export const list =
  <Item>(read: Reader<Item>): Reader<Item[]> =>
  (value, name) =>
    Object.values(toObject(value, name))
      .map(readOrLeaveOut(read, name))
      .filter((item) => item !== undefined);

/** An object with arbitrary keys. Invalid entries are left out. */
export const byKey =
  <Item>(read: Reader<Item>): Reader<Record<string, Item>> =>
  (value, name) => {
    const sent = toObject(value, name);
    return readFields(sent, Object.keys(sent), readOrLeaveOut(read, name)) as Record<string, Item>;
  };

/** A single value, or one for each key, such as a text in each language. */
export const oneOrByKey =
  <Value>(read: Reader<Value>): Reader<Value | Record<string, Value>> =>
  (value, name) =>
    typeof value === 'object' ? byKey(read)(value, name) : read(value, name);

/** A field without a default: absent and invalid values become undefined. */
export const optional =
  <Value>(read: Reader<Value>): Reader<Value | undefined> =>
  (value, name) => {
    if (isAbsent(value)) return undefined;
    const result = readOrLog(read, value, name);
    // Some servers send an empty text for a missing number, or false for a missing record.
    const isMissing = (value === '' && typeof result === 'number') || (!value && typeof result === 'object');
    return isMissing ? undefined : result;
  };

/** An optional field in which null has a meaning of its own. */
export const nullable =
  <Value>(read: Reader<Value>): Reader<Value | null | undefined> =>
  (value, name) =>
    value === null ? null : optional(read)(value, name);

/** A field without which the whole record is invalid. */
export const required =
  <Value>(read: Reader<Value>): Reader<Value> =>
  (value, name) => {
    const result = isAbsent(value) || value === '' ? '' : read(value, name);
    return result === '' ? throwUnexpected('a value', name) : result;
  };

const isAbsent = (value: unknown) => value === undefined || value === null;

/** Returns the object itself if no field changes, since copies of thousands of records take long. */
function readFields(sent: Record<string, unknown>, keys: string[], read: (field: unknown, key: string) => unknown) {
  // Arrays would have fields of their own, such as `values`.
  let result = Array.isArray(sent) ? { ...sent } : sent;
  for (const key of keys) {
    const field = read(result[key], key);
    if (field === result[key]) continue;
    if (result === sent) result = { ...sent };
    if (field === undefined) delete result[key];
    else result[key] = field;
  }
  return result;
}

const readOrLeaveOut =
  <Item>(read: Reader<Item>, name?: string) =>
  (item: unknown) =>
    isAbsent(item) ? undefined : readOrLog(read, item, name);

function toObject(value: unknown, name?: string) {
  // Some servers send an empty text or false for an empty list or record.
  if (!value) return {};
  return typeof value === 'object' ? (value as Record<string, unknown>) : throwUnexpected('a list or record', name);
}

function readOrLog<Value>(read: Reader<Value>, value: unknown, name?: string) {
  try {
    return read(value, name);
  } catch (error) {
    logError('Left out of a response:', error);
    return undefined;
  }
}

function throwUnexpected(expected: string, name = 'The response'): never {
  throw new UnusableResponseException(`${name} should contain ${expected}`);
}
