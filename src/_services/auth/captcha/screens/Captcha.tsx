import { useSelector } from 'react-redux';
import { EFeatureFlags } from '@/core/init-data/enums';
import { getIsFeatureFlagEnableSelector } from '@/core/init-data/selectors';
import { getCaptchaActive } from '../selectors';
import { ECaptchaTypeName } from '../types';
import { LocalCaptcha, type LocalCaptchaProps } from './LocalCaptcha';
import { RecaptchaV3 } from './RecaptchaV3';

/** The captcha that the server requires, if any. Sets its type as the form's `captcha_type`. */
export function Captcha(props: LocalCaptchaProps) {
  const hasRecaptcha = useSelector(getIsFeatureFlagEnableSelector(EFeatureFlags.ACT_6774_RECAPTCHA_V3));
  const [kind] = useSelector(getCaptchaActive);
  if (hasRecaptcha) return <RecaptchaV3 />;
  return kind === ECaptchaTypeName.INTERNAL ? <LocalCaptcha {...props} /> : null;
}
