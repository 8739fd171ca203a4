import type { Action } from '@reduxjs/toolkit';
import { put } from 'typed-redux-saga';
import { FieldsValidationException } from '@/core/http/exceptions';
import type { FieldError } from '@/core/http/serverTexts';
import type { TrackedAction } from '@/core/saga/useDispatchAndWait';
import { errorNotice } from '@/system/notifications/system/notifications';

type Case = readonly [
  exception: abstract new (...args: never[]) => Error,
  action: Action | ((error: never, cause?: TrackedAction) => Action),
];

/**
 * Creates an `onError` handler for `takeEach` that dispatches the action of the first matching exception.
 *
 *     yield* takeEach(buyAction, buy, {
 *       onError: createErrorHandler([[NotEnoughFundException, notEnoughFund], toFields(setErrors)]),
 *     });
 */
export const createErrorHandler = (cases: Case[], createNotice: (error: unknown) => Action = errorNotice) =>
  function* (error: unknown, cause?: TrackedAction) {
    const [, action] = cases.find(([Exception]) => error instanceof Exception) ?? [];
    // `takeEach` logs the error and dispatches the returned notice.
    if (!action) return createNotice(error);
    yield* put(typeof action === 'function' ? action(error as never, cause) : action);
  };

/** Stores validation errors for the fields of the form, or shows a notice if the form has closed. */
export const toFields = (setErrors: (errors: FieldError[]) => Action): Case => [
  FieldsValidationException,
  (error: FieldsValidationException, cause) =>
    cause?.meta?.isUnmounted?.() ? errorNotice(error) : setErrors(error.getFields()),
];
