import {
  getVerificationPhone,
  getVerificationPhoneIsValid,
  resetVerificationPhone,
  setVerificationPhoneIsValid,
  setVerificationSmsCodeMaxAttempts,
} from '@/_services/auth/phone-confirmation/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { startSlices } from '@/testing/startSlices';
import { CaptchaRequiredException } from './exceptions';
import { profileVerification } from './reducer';
import { phoneSaga } from './sagas/phone';
import { formatPhone } from './screens/phone/formatPhone';

const phone = '+4915112345678';
const sent = { label_type: 'voice', call_allowed: true, send_delay: 0 };

function start() {
  const slices = startSlices({ profileVerification }, [phoneSaga]);
  return { ...slices, slice: () => slices.state().profileVerification };
}

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());
afterEach(() => jest.useRealTimers());

it('doesn’t open the code form if the player has left before the response', async () => {
  const { dispatch, takeCalls, slice } = start();
  dispatch(getVerificationPhone({ phone }));
  dispatch(resetVerificationPhone());
  await takeCalls()[0]?.answer(sent);
  expect(slice().phoneIsValid).toMatchObject({ status: ERequestStatus.INIT, labelType: 'sms' });
});

it('remembers the choice of a call while a captcha is required, and accepts codes again after a new one was sent', async () => {
  const { dispatch, takeCalls, slice } = start();
  dispatch(setVerificationSmsCodeMaxAttempts(true));
  dispatch(getVerificationPhone({ phone, otpCall: true }));
  await takeCalls()[0]?.fail(new CaptchaRequiredException());
  expect(slice().phoneIsValid).toMatchObject({ lastOtpCall: true, errors: [{ field: 'captcha', error: '' }] });

  dispatch(getVerificationPhone({ phone, captcha: 'ab12', otpCall: true }));
  await takeCalls()[0]?.answer(sent);
  expect(slice()).toMatchObject({
    phoneIsValid: { status: ERequestStatus.FULFILLED, labelType: 'voice', sendDelay: 0, errors: [] },
    verificationSms: { maxAttempts: false },
  });
});

it('validates only the last typed number, and ignores the response if it has become invalid', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const { dispatch, takeCalls, slice } = start();
  for (const last of '123') {
    dispatch(getVerificationPhoneIsValid(`+49151123${last}`));
    await jest.advanceTimersByTimeAsync(100);
  }
  await jest.advanceTimersByTimeAsync(250);
  const calls = takeCalls();
  expect(calls.map(({ request }) => request)).toEqual(['+491511233']);

  dispatch(setVerificationPhoneIsValid(false));
  await calls[0]?.answer(true);
  expect(slice().phoneIsValid).toMatchObject({ data: false, statusServerValidate: ERequestStatus.FULFILLED });
});

it.each([
  ['491511234567', '491 51 1234 567'],
  ['+4915112345678', '491 51 1234 5678'],
  ['49151123456789', '491 51 1234 5678 9'],
  ['4915112', '491 51 12'],
])('formats %s as %s', (number, text) => {
  expect(formatPhone(number, '### ## #### ####')).toBe(text);
});
