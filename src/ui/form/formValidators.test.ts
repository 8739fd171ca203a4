/*
 * Runs each tabled validator on values it must accept and values it must reject, looking it up by
 * name in the module's namespace import. Length limits and the age check have tests of their own,
 * since they need a second argument or a fixed clock.
 */
import i18n from 'i18next';
import * as validators from './formValidators';

// With no translations loaded, i18next returns the key itself with its placeholders filled in, so
// the length test can compare English text. Without separators, a key that contains a full stop
// stays whole.
beforeAll(() =>
  i18n.init({ lng: 'en', nsSeparator: false, keySeparator: false, interpolation: { escapeValue: false } }),
);

/**
 * Both take a length as second argument, so they don't fit the table's calls with a single value.
 */
const { isMax, isMin, ...checks } = validators;

test.each<[keyof typeof checks, passing: (string | undefined)[], failing: (string | undefined)[]]>([
  [
    'isEmail',
    ['a.b+c@mail.example.org', "o'neil@example.co"],
    ['', undefined, 'a@b', 'a b@c.de', 'a..b@c.de', '@c.de'],
  ],
  ['isRequiredWithoutSpace', [' a '], ['   ', '', undefined]],
  ['isNickName', ['user_1', 'a.b@c!', '漢字'], ['', 'user#1', 'user 1']],
  [
    'isPhone',
    ['+44 20 555 010 11', '++1234567'],
    ['+123456', '+1234567890123456', '0044205550101', '+0044205550101', undefined],
  ],
  ['isDate', ['05/01/1990', '05.01.1990', 'x05/01/1990y'], ['05/13/1990', '05/01/1899', '5/1/1990', undefined]],
  ['isCorrectDate', ['29/02/2000'], ['29/02/1900', '31/04/2020', '00/01/1990', '05.01.1990', 'x05/01/1990']],
  [
    'isPasswordRegExp',
    ['abcdefg1', 'Abcdefgh', 'abcdefg!'],
    ['abcdefgh', '12345678', 'abcdefg~', 'abcd efg1', 'Abcdef1'],
  ],
  ['isNotContainSpace', ['ab', ''], ['a b']],
  ['onlyAsciiSymbols', ['abc-1~'], ['abć', '漢']],
  ['noSpecialSymbolsAllowed', ["O'Neil-Smith_Jr. 2"], ['№', 'a|b', 'a,b']],
  ['noSpecialSymbolsAndDigitAllowed', ["O'Neil-Smith, Jr. №"], ['a2', 'a_b', 'a±']],
  [
    'isValidCpfSymbols',
    ['111.444.777-35', '11144477735', '111 444 777 35'],
    ['111.444.777-36', '111.444.777-25', '111.111.111-11', '1114447773', 'abc.444.777-35', undefined],
  ],
  [
    'isValidCurpSymbols',
    ['ABCD990101HDFBCD01', 'abcd990101hdfbcd01', 'ABCD000229HDFBCD01'],
    ['ABCD990101HXXBCD01', 'ABCD991301HDFBCD01', 'ABCD990229HDFBCD01', 'ABCD990101HDFACD01', undefined],
  ],
])('%s', (name, passing, failing) => {
  const validator = checks[name];
  // Comparing the leftovers with an empty list makes a failure show the values that were judged
  // wrongly.
  expect(passing.filter((value) => !validator(value))).toEqual([]);
  expect(failing.filter((value) => validator(value))).toEqual([]);
});

test('lengths are inclusive, and the messages name the first invalid length', () => {
  expect([isMax('abc', 3), isMax('abcd', 3), isMax(undefined, 3)]).toEqual([true, false, true]);
  expect([isMin('abc', 3), isMin('ab', 3)]).toEqual([true, false]);
  expect(isMax.needLessSymbols(50)).toBe('Need less than 51 symbols');
  expect(isMin.needMoreSymbols(4)).toBe('Need more than 3 symbols');
});

describe('isOlder18', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // 18 years after 29/02/2004 would be 29/02/2022, which doesn't exist. `Date.UTC` rolls it over
  // to 1 March.
  test.each([
    ['05/01/1990', '2008-01-05'],
    ['29/02/2004', '2022-03-01'],
  ])('a player born on %s is of age from %s on', (birthday, day) => {
    const midnight = Date.parse(`${day}T00:00:00Z`);
    // The birthday counts from midnight UTC, inclusive, so one millisecond earlier must still
    // fail.
    jest.setSystemTime(midnight - 1);
    expect(validators.isOlder18(birthday)).toBe(false);
    jest.setSystemTime(midnight);
    expect(validators.isOlder18(birthday)).toBe(true);
  });

  test('rejects a text that isn’t a date', () => {
    // 05.01.1990 passes `isDate`, but the age check reads only dates with slashes.
    expect(['', '00/01/1990', '05.01.1990'].filter(validators.isOlder18)).toEqual([]);
  });
});
