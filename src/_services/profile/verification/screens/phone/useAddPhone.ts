import { useSelector } from 'react-redux';
import { getVerificationPhone } from '@/_services/auth/phone-confirmation/actions';
import { getVerificationPhoneLastOtpCall } from '@/_services/auth/phone-confirmation/selectors';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';

/** Requests a code by SMS, or by voice call if the last failed request was for one. */
export function useAddPhone() {
  const dispatchAndWait = useDispatchAndWait();
  const otpCall = useSelector(getVerificationPhoneLastOtpCall);
  return (phone: string, captcha = '') => dispatchAndWait(getVerificationPhone({ phone, captcha, otpCall }));
}
