/*
 * Checks that falsy values are left out, existing keys replaced in place, and spaces written as
 * `+`.
 */
import { setSearchProps } from './searchProps';

it.each([
  ['', 'b=x+y'],
  ['b=z&c=1', 'b=x+y&c=1'],
])('adds non-empty values to "%s"', (initial, query) => {
  expect(setSearchProps({ none: '', zero: 0, off: false, absent: undefined, b: 'x y' }, initial).toString()).toBe(
    query,
  );
});
