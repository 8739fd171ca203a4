/*
 * Feeds the readers the various spellings that servers use for the same data. Results are compared
 * with `toStrictEqual`, so a key that holds undefined differs from an absent one. The first tests
 * share one record description and its expected result; later ones build small descriptions for
 * single rules.
 */
import {
  byKey,
  flag,
  id,
  isSameId,
  list,
  nullable,
  number,
  oneOrByKey,
  optional,
  record,
  required,
  text,
  textOrNumber,
  unchecked,
} from './readers';

/**
 * Only `id` can make the whole record fail when it is absent. An absent or invalid `icon` loses
 * its key, and the others have defaults.
 */
const game = record({ id: required(text()), title: text(), price: number(), is_new: flag(), icon: optional(text()) });
const clean = { id: '7', title: '', price: 0, is_new: false };

let errors: jest.SpyInstance;
beforeEach(() => {
  errors = jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => errors.mockRestore());

// The icon `{}` makes `text` throw; `optional` turns that into undefined, and `readFields` then
// deletes the key.
it.each<[string, object, object]>([
  ['omits empty fields', { id: 7 }, clean],
  ['sends null for empty fields', { id: '7', title: null, price: null, is_new: null, icon: null }, clean],
  ['sends texts for numbers and booleans', { id: 7, price: '12.5', is_new: 'False' }, { ...clean, price: 12.5 }],
  ['sends numbers for booleans', { id: 7, is_new: 1 }, { ...clean, is_new: true }],
  ['sends an optional field of another type', { id: 7, icon: {} }, clean],
  ['sends more than the app reads', { id: 7, more: { a: [null] } }, { ...clean, more: { a: [null] } }],
])('reads the same record if the server %s', (_, sent, read) => {
  expect(game(sent)).toStrictEqual(read);
});

// Each bad entry fails differently: 'x' is no object, [1] is a filled array, {} lacks the id,
// 'many' is NaN, 'Infinity' isn't finite, and an id of false is read as '', which `required`
// rejects.
it.each<[string, unknown, object[]]>([
  ['is missing', undefined, []],
  ['is an empty text', '', []],
  ['has gaps', [{ id: 7 }, null], [clean]],
  ['is sent as an object with numbered keys', { 0: { id: 7 }, 4: { id: 7 } }, [clean, clean]],
  [
    'contains invalid records',
    [{ id: 7 }, 'x', [1], {}, { id: 7, price: 'many' }, { id: 7, price: 'Infinity' }, { id: false }],
    [clean],
  ],
])('reads a list that %s', (_, sent, read) => {
  expect(list(game)(sent)).toStrictEqual(read);
});

it('keeps the keys of an object, also if they are numbers', () => {
  // Key 3 is skipped as absent, key 4 because `number` treats an object as NaN and throws.
  expect(byKey(number())({ 1: '10', 2: 20, 3: null, 4: {} })).toStrictEqual({ 1: 10, 2: 20 });
  expect(byKey(number())([])).toStrictEqual({});
});

it('keeps ids as the server sent them, and compares them whatever their type', () => {
  const sent = [{ _id: 7 }, { _id: '7' }, { _id: 0 }, { _id: '' }, { _id: null }, { _id: {} }];
  // The id 0 survives, since `required` rejects only absent values and empty texts.
  expect(list(record({ _id: required(id()) }))(sent)).toStrictEqual([{ _id: 7 }, { _id: '7' }, { _id: 0 }]);
  expect(isSameId(7, '7')).toBe(true);
  expect(isSameId(7, undefined)).toBe(false);
});

it('leaves out objects where a text or number is shown', () => {
  const row = record({ score: optional(textOrNumber()), label: optional(oneOrByKey(text())) });
  expect(row({ score: '12.5x', label: 'High' })).toStrictEqual({ score: '12.5x', label: 'High' });
  expect(row({ score: 0, label: { en: 'High', de: {} } })).toStrictEqual({ score: 0, label: { en: 'High' } });
  // `[[]]` counts as an object, so it is read by key; its one entry is an array, which `text`
  // rejects, and an empty record remains.
  expect(row({ score: { value: 7 }, label: [[]] })).toStrictEqual({ label: {} });
});

it('leaves out an optional number that is an empty text', () => {
  const birthday = record({ year: optional(number()), month: optional(number()), city: optional(text()) });
  // `number` reads '' as 0, so `optional` checks the sent value to tell it from a real '0'.
  expect(birthday({ year: '', month: '0', city: '' })).toStrictEqual({ month: 0, city: '' });
});

it('leaves out an optional record or list that is false', () => {
  const warnings = record({ low_balance: optional(record({ minimum: number(0) })), documents: optional(list(text())) });
  expect(warnings({ low_balance: false, documents: false })).toStrictEqual({});
  expect(warnings({ low_balance: {}, documents: [] })).toStrictEqual({ low_balance: { minimum: 0 }, documents: [] });
});

it('reads an empty array as a record without fields', () => {
  const filter = record({ values: list(text()), sort: text('name') });
  // Arrays have a method named `values`, so `readFields` copies the array into a plain object
  // before looking up fields.
  expect(filter([])).toStrictEqual({ values: [], sort: 'name' });
});

it('distinguishes null from an absent field only with `nullable`', () => {
  const answers = record({ accepted: nullable(flag()), other: unchecked() });
  // `unchecked` turns null into undefined, which removes the key; `nullable` returns null before
  // any other reader runs.
  expect(answers({ accepted: null, other: null })).toStrictEqual({ accepted: null });
  expect(answers([])).toStrictEqual({});
});

it('throws if a response has another type or lacks required fields', () => {
  for (const sent of ['x', [1], {}, { id: null }]) expect(() => game(sent)).toThrow();
});
