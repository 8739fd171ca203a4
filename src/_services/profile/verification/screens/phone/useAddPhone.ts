import { useSelector } from 'react-redux';
import { getVerificationPhone } from '@/_services/auth/phone-confirmation/actions';
import { getVerificationPhoneLastOtpCall } from '@/_services/auth/phone-confirmation/selectors';
import { useWork } from '@/core/saga/useWork';

/** Requests a code by SMS, or by voice call if the last failed request was for one. */
export function useAddPhone() {
  const work = useWork();
  const otpCall = useSelector(getVerificationPhoneLastOtpCall);
  return (phone: string, captcha = '') => work(getVerificationPhone({ phone, captcha, otpCall }));
}
