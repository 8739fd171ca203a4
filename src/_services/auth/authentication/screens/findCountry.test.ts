/*
 * Checks which dialling code is found for full, partial and zero-prefixed numbers, and that e-mail
 * addresses and national numbers give none.
 */
import { findCountry } from './findCountry';

it.each([
  ['', undefined],
  ['+', undefined],
  ['+4', undefined],
  ['+49', '49'],
  ['49', '49'],
  ['+49 151', '49'],
  ['0049', '49'],
  ['1', '1'],
  ['1anna', undefined],
  ['7@x.org', undefined],
  ['0151', undefined],
])('recognises "%s" as a phone number with the dialling code %s', (login, dialCode) => {
  expect(findCountry(login)?.dialCode).toBe(dialCode);
});
