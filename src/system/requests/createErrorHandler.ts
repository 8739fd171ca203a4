import type { Action } from '@reduxjs/toolkit';
import { put } from 'typed-redux-saga';
import { FieldsValidationException } from '@/core/http/exceptions';
import type { FieldError } from '@/core/http/serverTexts';
import type { TrackedAction } from '@/core/saga/useDispatchAndWait';
import { errorNotice } from '@/system/notifications/system/notifications';

/** An exception class, and the action that is dispatched for it. */
type Case = readonly [
  exception: abstract new (...args: never[]) => Error,
  action: Action | ((error: never, cause?: TrackedAction) => Action),
];

/**
 * Creates an `onError` handler for `takeEach` and the like. It dispatches the action of the first case that matches.
 * All other errors are logged and get the notice that `createNotice` returns.
 *
 *     yield* takeEach(buyAction, buy, {
 *       onError: createErrorHandler([[NotEnoughFundException, notEnoughFund], toFields(setErrors)]),
 *     });
 */
export const createErrorHandler = (cases: Case[], createNotice: (error: unknown) => Action = errorNotice) =>
  function* (error: unknown, cause?: TrackedAction) {
    const [, action] = cases.find(([Exception]) => error instanceof Exception) ?? [];
    // An unexpected error: `takeEach` logs it, dispatches the returned notice, and closes that after a later success.
    if (!action) return createNotice(error);
    yield* put(typeof action === 'function' ? action(error as never, cause) : action);
  };

/** Stores validation errors for the fields of the form, or shows them as a notice if the form has unmounted. */
export const toFields = (setErrors: (errors: FieldError[]) => Action): Case => [
  FieldsValidationException,
  (error: FieldsValidationException, cause) =>
    cause?.meta?.isUnmounted?.() ? errorNotice(error) : setErrors(error.getFields()),
];
