import { select } from 'typed-redux-saga';
import { FieldsValidationException } from '@/core/http/exceptions';
import { putAndWait } from '@/core/saga/putAndWait';
import { getGoogleRecaptchaAction, setGoogleRecaptchaAction } from './actions';
import { getCaptchaActive } from './selectors';
import { ECaptchaTypeName } from './types';

const TOKEN_LIMIT = 15_000;

interface WithCaptcha {
  captcha?: unknown;
  captcha_type?: unknown;
}

/** Returns the form's values with the captcha that the server expects: the typed characters or a reCAPTCHA token. */
export function* addCaptcha<Fields extends WithCaptcha>(fields: Fields, typeAuth: 'user_login' | 'user_register') {
  const [, settings] = yield* select(getCaptchaActive);
  if (settings) {
    const question = getGoogleRecaptchaAction({ siteKey: settings.googleCaptchaKey, typeAuth });
    const answer = yield* putAndWait(question, setGoogleRecaptchaAction, TOKEN_LIMIT);
    if (!answer) {
      const error = 'The security check did not answer. Please try again.';
      throw new FieldsValidationException([{ field: 'captcha', error }]);
    }
    if (answer.token) return { ...fields, captcha_type: ECaptchaTypeName.GOOGLE, captcha: answer.token };
  }

  const settled = { ...fields };
  if (!settled.captcha) delete settled.captcha_type;
  return settled;
}
