import { useSelector } from 'react-redux';
import { getVerificationPhoneErrors } from '@/_services/auth/phone-confirmation/selectors';

/** Whether the server wants to see a captcha, and what was wrong with the characters before: nothing at first. */
export function useServerRequireCaptcha(): [isRequired: boolean, error: string] {
  const captcha = useSelector(getVerificationPhoneErrors).find(({ field }) => field === 'captcha');
  return [Boolean(captcha), captcha?.error ?? ''];
}
