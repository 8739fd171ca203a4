import { useSelector } from 'react-redux';
import { getVerificationPhone } from '@/_services/auth/phone-confirmation/actions';
import { getVerificationPhoneLastOtpCall } from '@/_services/auth/phone-confirmation/selectors';
import { useWork } from '@/core/saga/useWork';

/** Has a code sent to a number: by SMS, or by a call if that is what failed last. */
export function useAddPhone() {
  const work = useWork();
  const otpCall = useSelector(getVerificationPhoneLastOtpCall);
  return (phone: string, captcha = '') => work(getVerificationPhone({ phone, captcha, otpCall }));
}
