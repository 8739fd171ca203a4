import type { Action } from '@reduxjs/toolkit';
import { put } from 'typed-redux-saga';
import { FieldsValidationException } from '@/core/http/exceptions';
import type { FieldError } from '@/core/http/serverTexts';
import type { Followed } from '@/core/saga/useWork';
import { tellError } from './notifications';

type Expected = readonly [
  exception: abstract new (...args: never[]) => Error,
  answer: Action | ((error: never, work?: Followed) => Action),
];

/**
 * What the player hears of a failure: of one that can be expected its own notice, or whatever action shows it; of any
 * other that of `tellOther`. Only the others are failures of the program, which the log is for.
 *
 *     yield* takeEach(buyAction, buy, { tell: tellOf([[NotEnoughFundException, notEnoughFund], toFields(setErrors)]) });
 */
export const tellOf = (expected: Expected[], tellOther: (error: unknown) => Action = tellError) =>
  function* (error: unknown, work?: Followed) {
    const [, answer] = expected.find(([Exception]) => error instanceof Exception) ?? [];
    if (!answer) return tellOther(error);
    yield* put(typeof answer === 'function' ? answer(error as never, work) : answer);
  };

/** The server's errors for the fields of a form go into its slice; whoever has left the form hears them as a notice. */
export const toFields = (setErrors: (errors: FieldError[]) => Action): Expected => [
  FieldsValidationException,
  (error: FieldsValidationException, work) => (work?.isLeft?.() ? tellError(error) : setErrors(error.getFields())),
];
