import { useEffect } from 'react';
import { useFormContext } from 'react-hook-form';
import { Trans } from 'react-i18next';
import { settings } from '@/core/settings';
import { ExternalLink, Typography } from '@/ui/typography';
import { ECaptchaTypeName } from '../types';

const NOTICE =
  'This site is protected by reCAPTCHA and the Google <1>Privacy Policy</1> and <3>Terms of Service</3> apply';

/** The legal notice that reCAPTCHA requires. The token is requested when the form is sent. */
export function RecaptchaV3() {
  // Undefined if the notice is shown outside a form.
  const setValue = useFormContext()?.setValue;
  useEffect(() => setValue?.('captcha_type', ECaptchaTypeName.GOOGLE), [setValue]);

  return (
    <Typography size="sm" kind="primary-1-200">
      <Trans
        i18nKey={NOTICE}
        components={{
          1: <ExternalLink url={settings.captchaPrivacyPolicy} />,
          3: <ExternalLink url={settings.captchaTerms} />,
        }}
      />
    </Typography>
  );
}
