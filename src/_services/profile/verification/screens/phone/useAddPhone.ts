import { useSelector } from 'react-redux';
import { useWork } from '@/core/saga/useWork';
import { getVerificationPhone } from '../../actions';
import { getVerificationPhoneLastOtpCall } from '../../selectors';

/** Has a code sent to a number: by SMS, or by a call if that is what failed last. */
export function useAddPhone() {
  const work = useWork();
  const otpCall = useSelector(getVerificationPhoneLastOtpCall);
  return (phone: string, captcha = '') => work(getVerificationPhone({ phone, captcha, otpCall }));
}
