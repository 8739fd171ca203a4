/*
 * Checks when typed text counts as the start of a phone number. "21.07.1990" has exactly 8 digits,
 * so it doesn't.
 */
import { isPhoneStart } from './isPhoneStart';

it.each([
  ['', false],
  ['+', false],
  ['+4', false],
  ['+49', true],
  ['49', true],
  ['+49 151', true],
  ['0049', true],
  ['00', false],
  ['1', true],
  ['1anna', false],
  ['7@x.org', false],
  ['01', false],
  ['(0151) 77', true],
  ['21.07.1990', false],
  ['(21) 99876-54', true],
])('for "%s" returns %s', (text, isStart) => {
  expect(isPhoneStart(text)).toBe(isStart);
});
