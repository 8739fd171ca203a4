import { select } from 'typed-redux-saga';
import { FieldsValidationException } from '@/core/http/exceptions';
import { putAndWait } from '@/core/saga/putAndWait';
import { getGoogleRecaptchaAction, setGoogleRecaptchaAction } from './actions';
import { getCaptchaActive } from './selectors';
import { ECaptchaTypeName } from './types';

/** In ms. */
const TOKEN_TIMEOUT = 15_000;

interface WithCaptcha {
  captcha?: unknown;
  captcha_type?: unknown;
}

/** Returns the form's values with the captcha that the server expects: the typed characters or a reCAPTCHA token. */
export function* addCaptcha<Fields extends WithCaptcha>(fields: Fields, typeAuth: 'user_login' | 'user_register') {
  const [, recaptcha] = yield* select(getCaptchaActive);
  if (recaptcha) {
    const request = getGoogleRecaptchaAction({ siteKey: recaptcha.googleCaptchaKey, typeAuth });
    const reply = yield* putAndWait(request, setGoogleRecaptchaAction, TOKEN_TIMEOUT);
    if (!reply) {
      const error = 'The security check did not answer. Please try again.';
      throw new FieldsValidationException([{ field: 'captcha', error }]);
    }
    if (reply.token) return { ...fields, captcha_type: ECaptchaTypeName.GOOGLE, captcha: reply.token };
  }

  // Without a token or typed characters, `captcha_type` isn't sent either. The server then asks for a captcha again.
  const result = { ...fields };
  if (!result.captcha) delete result.captcha_type;
  return result;
}
