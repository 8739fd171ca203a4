/*
 * Checks that `confirmed` is added to the redirect's query or replaced there, and that a missing
 * or empty redirect leads to the cashier.
 */
import { createNextPath } from './nextPath';

test.each([
  ['/casino?sort=new', '/casino?sort=new&confirmed=1'],
  ['/casino?confirmed=2#top', '/casino?confirmed=1#top'],
  [undefined, '/account/cashier/deposit?confirmed=1'],
  ['', '/account/cashier/deposit?confirmed=1'],
])('redirects a confirmed player from %p to %s', (redirectUrl, expected) => {
  expect(createNextPath(redirectUrl, '1')).toBe(expected);
});
