import { useSelector } from 'react-redux';
import { getVerificationPhoneErrors } from '@/_services/auth/phone-confirmation/selectors';

/** Whether the server requires a captcha, and the error of the last attempt. */
export function useServerRequireCaptcha(): [isRequired: boolean, error: string] {
  const captcha = useSelector(getVerificationPhoneErrors).find(({ field }) => field === 'captcha');
  return [Boolean(captcha), captcha?.error ?? ''];
}
