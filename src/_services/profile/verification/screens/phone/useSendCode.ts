import { useDispatch, useSelector } from 'react-redux';
import { getVerificationPhone } from '../../actions';
import { getVerificationPhoneLastOtpCall } from '../../selectors';

/** Has a code sent to the number: by SMS, or by a call if that is what failed last. */
export function useSendCode(phone: string) {
  const dispatch = useDispatch();
  const otpCall = useSelector(getVerificationPhoneLastOtpCall);
  return (captcha = '') => dispatch(getVerificationPhone({ phone, captcha, otpCall }));
}
