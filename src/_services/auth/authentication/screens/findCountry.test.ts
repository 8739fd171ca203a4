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
])('takes the login "%s" for a phone number of +%s', (login, dialCode) => {
  expect(findCountry(login)?.dialCode).toBe(dialCode);
});
