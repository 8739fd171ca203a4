/*
 * Decides where the server's validation errors appear, by the kind of captcha that is active at
 * that moment. Either the notice or the action from `show` is dispatched, not both.
 */
import type { Action } from '@reduxjs/toolkit';
import { put, select } from 'typed-redux-saga';
import type { FieldsValidationException } from '@/core/http/exceptions';
import type { FieldError } from '@/core/http/serverTexts';
import { EAuthNotificationNames, sagaAuthNotification } from '../notifications';
import { getCaptchaActive } from './selectors';
import { ECaptchaTypeName } from './types';

/** Passes field errors to a form. A reCAPTCHA error has no field, so it becomes a notice. */
export function* showFieldErrors(exception: FieldsValidationException, show: (errors: FieldError[]) => Action) {
  const errors = exception.getFields();
  const [kind] = yield* select(getCaptchaActive);
  const captcha = errors.find(({ field }) => field === 'captcha');
  // An error of the picture captcha goes to `show` with the rest, since that captcha has an input
  // named `captcha`.
  if (captcha && kind === ECaptchaTypeName.GOOGLE) {
    const settings = { error: captcha.error };
    yield* put(sagaAuthNotification(EAuthNotificationNames.recaptchaErrorAlert, { status: 'warning', settings }));
  } else {
    yield* put(show(errors));
  }
}
