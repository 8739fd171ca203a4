/*
 * Passes whole responses through `unwrapResponse` and sorts them into accepted and rejected ones.
 * A small wrapper turns a thrown exception into a return value, so both tables compare plain
 * results: the first expects the response's data, the second an exception and the text for the
 * player. The remaining tests cover a feature's own exceptions and errors whose messages must stay
 * hidden.
 */
import { type ResponseOptions, unwrapResponse } from './answer';
import { FieldsValidationException, playerText, RefusalException } from './exceptions';

class NotEnoughFundException extends Error {}

/**
 * Only own keys of this record count as codes, so "constructor" further down finds no class here.
 */
const refusals = { NOT_ENOUGH_FUNDS: NotEnoughFundException };
const verdict = (answer?: object, options?: ResponseOptions) => {
  try {
    return unwrapResponse(answer, options);
  } catch (error) {
    return error;
  }
};

// `isRefused` looks at `success` first, so a true one ends the check before `errors` matters. In
// the third case `user` stands beside the empty `errors`, which therefore isn't alone and has no
// content. The code '0' is a truthy text, but `isError` exempts it.
it.each<[string, object, ResponseOptions]>([
  ['brings data', { data: {} }, {}],
  ['brings a list', { data: [1] }, {}],
  ['carries empty errors beside what was asked for', { data: { user: 1, errors: {} }, errors: [] }, {}],
  ['carries an error of null beside what was asked for', { data: { user: 1, error: null } }, {}],
  ['counts no errors', { data: { user: 1, error: 0, error_code: '0' } }, {}],
  ['says success, whatever else it says', { data: { success: true, errors: { a: ['b'] } } }, { expects: 'success' }],
  ['brings nothing where nothing is due', {}, { expects: 'nothing' }],
])('accepts a response that %s', (_, answer, options) => {
  expect(verdict(answer, options)).toEqual((answer as { data?: object }).data ?? {});
});

// A refusal can come from `isRefused` or from the later checks: `{ link: 1 }` holds no error and
// has data, and fails only because `expects` asks for a success. The text '0' is read as a clear
// no.
it.each<[string, object | undefined, ResponseOptions, string]>([
  ['that says nothing', undefined, {}, ''],
  ['that is none where nothing is due', undefined, { expects: 'nothing' }, ''],
  ['without data', { meta: {} }, {}, ''],
  ['without the success that is due', { data: { link: 1 } }, { expects: 'success' }, ''],
  ['that only says no', { data: { success: false } }, {}, ''],
  ['whose no is a text', { data: { success: '0' } }, { expects: 'success' }, ''],
  ['with errors that say nothing', { data: { errors: {} } }, { expects: 'nothing' }, ''],
  ['with the texts beside the data', { data: {}, errors: ['Too late'] }, {}, 'Too late'],
  [
    'with texts by field',
    { data: { errors: { email: ['Taken', 'Wrong'], terms: 'Accept' } } },
    {},
    'Taken, Wrong, Accept',
  ],
  ['with a list that is written as a record', { data: { errors: { email: { 1: 'Taken' } } } }, {}, 'Taken'],
  ['with an error without a text', { data: { error: '' } }, {}, ''],
  ['with a sentence', { data: { error: 'Ask our support' } }, {}, 'Ask our support'],
  ['with a code of an unknown kind', { data: { error: 'GENERAL_ERROR' } }, { refusals }, ''],
  ['with a code that every record has', { data: { error: 'constructor' } }, { refusals }, ''],
])('rejects a response %s, with the text for the player', (_, answer, options, text) => {
  const error = verdict(answer, options);
  // Accepted data would be a plain object, so this also proves that something was thrown.
  expect(error).toBeInstanceOf(Error);
  expect(playerText(error, '')).toBe(text);
});

it("creates the feature's exceptions, by error code or by the whole response", () => {
  // `errors` is an object even if the response has none, so reading `funds` can't fail. Returning
  // undefined leaves the choice to the default exceptions.
  const choose: ResponseOptions['refusals'] = ({ errors }) => (errors.funds ? new NotEnoughFundException() : undefined);
  expect(verdict({ data: { error: 'NOT_ENOUGH_FUNDS' } }, { refusals })).toBeInstanceOf(NotEnoughFundException);
  expect(verdict({ data: { error_code: 'NOT_ENOUGH_FUNDS' } }, { refusals })).toBeInstanceOf(NotEnoughFundException);
  expect(verdict({ errors: { funds: ['none'] } }, { refusals: choose })).toBeInstanceOf(NotEnoughFundException);
  expect(verdict({ errors: { other: ['x'] } }, { refusals: choose })).toBeInstanceOf(FieldsValidationException);
});

it('never shows messages of JavaScript errors', () => {
  expect(playerText(new TypeError("Cannot destructure property 'casino' of undefined"))).toBe('Server error');
  expect(playerText(new Error('The answer brings no data'), 'Try again later')).toBe('Try again later');
  expect(playerText(new RefusalException('Emma, your limit is reached'))).toBe('Emma, your limit is reached');
});
