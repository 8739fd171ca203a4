import { calculateStyles } from './calculateStyles';

it.each([
  ['unknown', undefined, 70, 50, { marginTop: 50, maxHeight: 70 }],
  ['full', 796, 70, 50, { marginTop: 50, maxHeight: 70 }],
  ['a little lower', 786, 70, 50, { marginTop: 50, maxHeight: 60 }],
  ['too low for the minimum height', 700, 70, 50, { marginTop: 116, maxHeight: 40 }],
])('adapts to content whose height is %s', (_, scrollHeight, maxHeight, marginTop, expected) => {
  const hint = { current: scrollHeight === undefined ? null : { scrollHeight } };
  expect(calculateStyles(hint, maxHeight, marginTop)).toEqual(expected);
});
