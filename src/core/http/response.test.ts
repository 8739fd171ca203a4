/*
 * Pins down `unwrapResponse` from the caller's side: which responses yield their data and which
 * end in an exception, depending on `expects`. Both tables go through `unwrap`, and the rejected
 * cases continue to `getErrorText`, so the exception and the text on screen are checked together.
 * A feature's exceptions are passed in as a record of codes or as a function.
 */
import { FieldsValidationException, getErrorText, ServerErrorException } from './exceptions';
import { type ResponseOptions, unwrapResponse } from './response';

class NotEnoughFundException extends Error {}

const exceptions = { NOT_ENOUGH_FUNDS: NotEnoughFundException };
/**
 * Hands back the exception as a value. If a response that should be accepted is rejected,
 * `toEqual` fails and shows the error it received.
 */
const unwrap = (answer?: object, options?: ResponseOptions) => {
  try {
    return unwrapResponse(answer, options);
  } catch (error) {
    return error;
  }
};

// With `success` expected, a true one outweighs filled `errors`. Empty containers, null, 0 and '0'
// mean that there is no error.
it.each<[string, object, ResponseOptions]>([
  ['has data', { data: {} }, {}],
  ['has a list as data', { data: [1] }, {}],
  ['has an empty `errors` field beside its data', { data: { user: 1, errors: {} }, errors: [] }, {}],
  ['has a null `error` beside its data', { data: { user: 1, error: null } }, {}],
  ['has 0 as its error code', { data: { user: 1, error: 0, error_code: '0' } }, {}],
  ['has `success`, even with errors', { data: { success: true, errors: { a: ['b'] } } }, { expects: 'success' }],
  ['has no data where none is expected', {}, { expects: 'noError' }],
])('accepts a response that %s', (_, answer, options) => {
  // Where a response has no data, the caller still gets an empty object rather than undefined.
  expect(unwrap(answer, options)).toEqual((answer as { data?: object }).data ?? {});
});

// The last column is what `getErrorText` returns with an empty fallback, so '' means that there
// was nothing fit to show. "GENERAL_ERROR" is hidden because its underscore matches `isCode`,
// whereas 'Taken' passes because it mixes upper and lower case; 'taken' would count as a code.
it.each<[string, object | undefined, ResponseOptions, string]>([
  ['that is absent', undefined, {}, ''],
  ['that is absent, even if no data is expected', undefined, { expects: 'noError' }, ''],
  ['without data', { meta: {} }, {}, ''],
  ['without the expected `success`', { data: { link: 1 } }, { expects: 'success' }, ''],
  ['with `success: false`', { data: { success: false } }, {}, ''],
  ['with `success` as a text', { data: { success: '0' } }, { expects: 'success' }, ''],
  ['with only an empty `errors` field', { data: { errors: {} } }, { expects: 'noError' }, ''],
  ['with the texts beside the data', { data: {}, errors: ['Too late'] }, {}, 'Too late'],
  [
    'with texts by field',
    { data: { errors: { email: ['Taken', 'Wrong'], terms: 'Accept' } } },
    {},
    'Taken, Wrong, Accept',
  ],
  ['with an object with numbered keys instead of a list', { data: { errors: { email: { 1: 'Taken' } } } }, {}, 'Taken'],
  ['with an error without a text', { data: { error: '' } }, {}, ''],
  ['with a sentence', { data: { error: 'Ask our support' } }, {}, 'Ask our support'],
  ['with an unknown error code', { data: { error: 'GENERAL_ERROR' } }, { exceptions }, ''],
  ['with a code that is a property of every object', { data: { error: 'constructor' } }, { exceptions }, ''],
])('rejects a response %s, with the text for the player', (_, answer, options, text) => {
  const error = unwrap(answer, options);
  expect(error).toBeInstanceOf(Error);
  expect(getErrorText(error, '')).toBe(text);
});

it("creates the feature's exceptions, by error code or by the whole response", () => {
  // Sees the whole response's errors, and returns undefined for those it doesn't know, such as
  // `other` below, which then become a `FieldsValidationException`.
  const choose: ResponseOptions['exceptions'] = ({ errors }) =>
    errors.funds ? new NotEnoughFundException() : undefined;
  expect(unwrap({ data: { error: 'NOT_ENOUGH_FUNDS' } }, { exceptions })).toBeInstanceOf(NotEnoughFundException);
  expect(unwrap({ data: { error_code: 'NOT_ENOUGH_FUNDS' } }, { exceptions })).toBeInstanceOf(NotEnoughFundException);
  expect(unwrap({ errors: { funds: ['none'] } }, { exceptions: choose })).toBeInstanceOf(NotEnoughFundException);
  expect(unwrap({ errors: { other: ['x'] } }, { exceptions: choose })).toBeInstanceOf(FieldsValidationException);
});

it('never shows messages of JavaScript errors', () => {
  // Only `ServerErrorException` and `UnusableResponseException` carry a `text`. Other errors get
  // the fallback, which is 'Server error' unless the caller passes one.
  expect(getErrorText(new TypeError("Cannot destructure property 'casino' of undefined"))).toBe('Server error');
  expect(getErrorText(new Error('The response contains no data'), 'Try again later')).toBe('Try again later');
  // The first constructor argument is the `text`; spaces and a comma keep it from looking like a
  // code.
  expect(getErrorText(new ServerErrorException('Emma, your limit is reached'))).toBe('Emma, your limit is reached');
});
