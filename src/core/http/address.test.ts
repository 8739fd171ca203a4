/*
 * Checks the URLs that the template tag builds: slash, question mark and hash in a value become
 * %2F, %3F and %23, while the literal parts stay as written.
 */
import { address } from './address';

it.each([
  ['a plain value', 'slots', '/jsapi/page/slots?x=1'],
  ['a value that would reach another path', '../user/logout?a#b', '/jsapi/page/..%2Fuser%2Flogout%3Fa%23b?x=1'],
  ['a number', 42, '/jsapi/page/42?x=1'],
])('writes %s', (_, value, expected) => {
  expect(address`/jsapi/page/${value}?x=1`).toBe(expected);
});

it.each(['.', '..'])('rejects "%s", which encoding does not change', (value) => {
  expect(() => address`/jsapi/page/${value}`).toThrow();
});
