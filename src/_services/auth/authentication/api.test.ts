/*
 * Checks how `Authentication` turns server answers into results or exceptions, with a fake service
 * in place of the network. Most cases contain several errors at once, to pin down which one wins.
 * The rest cover a session that is already signed in and the change of a password.
 */
import { ConfirmEmailWithEnterCodeException } from '@/_services/user/exceptions';
import { FieldsValidationException, ServerErrorException } from '@/core/http/exceptions';
import type { ServiceBase } from '@/core/http/ServiceBase';
import {
  ConfirmEmailException,
  ConfirmPhoneException,
  MaxLoginAttempsException,
  RecaptchaRequiredException,
  TwoFactorAuthorizationException,
  UserAlreadyLoggedException,
  WrongMultipleAttempts,
} from '../exceptions';
import { Authentication } from './api';

/**
 * The fake answers every `postData` call with the same object and ignores its arguments. Other
 * methods of the service don't exist here, so a test that reaches one fails.
 */
const createApi = (answer: object) => new Authentication({ postData: async () => answer } as unknown as ServiceBase);
/**
 * The credentials have no influence on the answer.
 */
const signIn = (answer: object) => createApi(answer).login({ login: '', password: '' });

/**
 * Errors that lose against those of the captcha, the login and the number of attempts. Spread into
 * a case, they prove that the earlier check wins; alone, they show that the two-factor code comes
 * first among them.
 */
const later = { two_factor_verification: ['two'], should_confirm_email: true, wrong_multiple_attempts: ['wrong'] };
const phone = { should_confirm_phone: true, user_phone: '+49', user_id: 'u1' };
const email = { should_confirm_email: true, user_email: 'a@b.example', user_id: 'u1' };

// The cases also fix how lists of texts are read: `['a', 'b']` becomes `a, b` for a field error,
// while a required reCAPTCHA and several wrong passwords report only the first text.
describe('an error response to a sign-in', () => {
  test.each<[string, object, unknown]>([
    [
      'reports an unconfirmed phone first',
      { sms_result: { data: { error_code: 'MIN_SMS_SEND_TIMEOUT' } }, google_captcha_key: 'k', errors: phone },
      new ConfirmPhoneException('+49', 'u1', { error_code: 'MIN_SMS_SEND_TIMEOUT' }),
    ],
    [
      'reports a required reCAPTCHA before field errors',
      { sms_result: {}, google_captcha_key: 'k', errors: { login: ['no'], captcha: ['first', 'second'] } },
      new RecaptchaRequiredException('k', 'captcha', 'first'),
    ],
    [
      'reports an error of the captcha before one of the login',
      { errors: { ...later, login: ['no'], captcha: ['a', 'b'] } },
      new FieldsValidationException([{ field: 'captcha', error: 'a, b' }]),
    ],
    [
      'reports an error of the login before too many attempts',
      { errors: { ...later, attempts_exceed: ['many'], login: 'no' } },
      new FieldsValidationException([{ field: 'login', error: 'no' }]),
    ],
    [
      'ignores fields without an error',
      { errors: { captcha: [], email: null, login: '', wrong_multiple_attempts: ['wrong'] } },
      new WrongMultipleAttempts('wrong'),
    ],
    [
      'reports too many attempts',
      { errors: { ...later, attempts_exceed: ['many'] } },
      new MaxLoginAttempsException('email', 'many'),
    ],
    [
      'reports a required two-factor code',
      { errors: later },
      new TwoFactorAuthorizationException('two_fv_code', 'two'),
    ],
    [
      'reports a required two-factor code without a text',
      { errors: { login: [], two_factor_verification: [] } },
      new TwoFactorAuthorizationException('two_fv_code'),
    ],
    [
      'reports too many attempts without a text',
      { errors: { attempts_exceed: null } },
      new MaxLoginAttempsException('email'),
    ],
    [
      'reports a required code from an e-mail',
      { errors: { ...email, confirm_by_code: true, wrong_multiple_attempts: ['wrong'] } },
      new ConfirmEmailWithEnterCodeException(undefined, 'a@b.example', undefined, 'u1', undefined),
    ],
    [
      'reports an e-mail address to be confirmed by link',
      { errors: { ...email, confirm_by_code: false } },
      new ConfirmEmailException('a@b.example'),
    ],
    [
      'reports several wrong passwords',
      { errors: { wrong_multiple_attempts: ['wrong', 'more'] } },
      new WrongMultipleAttempts('wrong'),
    ],
    [
      'reports other errors by their text',
      { errors: { should_confirm_phone: true, geo: ['not', 'here'] } },
      new ServerErrorException('not, here'),
    ],
  ])('%s', async (_, data, expected) => {
    // Jest only compares the messages of errors.
    const describeError = (error: unknown) => [(error as Error).constructor, { ...(error as Error) }, `${error}`];
    // A sign-in that wrongly succeeds isn't lost: its result lands in the list and fails the
    // comparison of constructors.
    const errors = [await signIn({ data }).catch((error) => error)];
    // Errors may also stand beside `data`. `{ errors: { login: 'no' } }` is therefore tried inside
    // `data` first and then next to an empty `data`. Cases with a captcha key or an SMS result are
    // left out, because these fields are only read from `data`.
    if (!('google_captcha_key' in data || 'sms_result' in data)) {
      errors.push(await signIn({ ...data, data: {} }).catch((error) => error));
    }
    for (const error of errors) expect(describeError(error)).toEqual(describeError(expected));
  });

  // Only `auth: true` together with empty data is an error. In the last answer the empty `errors`
  // array counts as no error, and the user makes the data non-empty.
  it('can be empty if the session is already signed in', async () => {
    await expect(signIn({ data: {}, meta: { auth: true } })).rejects.toBeInstanceOf(UserAlreadyLoggedException);
    await expect(signIn({ data: {}, meta: { auth: false } })).resolves.toEqual({});
    await expect(signIn({ data: { user: { _id: '1' }, errors: [] }, meta: { auth: true } })).resolves.toMatchObject({
      user: { _id: '1' },
    });
  });
});

it('throws unless the server has saved the new password', async () => {
  const save = (answer: object) => createApi(answer).setNewPassword('Salon-1925', 'Salon-1925');
  // Data without errors counts as saved, even if it is empty.
  await expect(save({ data: {} })).resolves.toBeUndefined();
  await expect(save({ data: { errors: { new_password: ['Too short'] } } })).rejects.toThrow(FieldsValidationException);
  // `success: false` is a failure although no error is named.
  await expect(save({ data: { success: false } })).rejects.toThrow();
  // Without `data` nothing confirms that the password was saved.
  await expect(save({})).rejects.toThrow();
});
