import type { Action } from '@reduxjs/toolkit';
import { put } from 'typed-redux-saga';
import { tellError } from './notifications';

type Expected = readonly [exception: new () => Error, notice: Action];

/**
 * What the player hears of a failure: of one that can be expected its own notice, of any other `tellError`. Only the
 * others are failures of the program, which the log is for.
 *
 *     yield* takeEach(buyAction, buy, { tell: tellOf([[NotEnoughFundException, notEnoughFund]]) });
 */
export const tellOf = (expected: Expected[]) =>
  function* (error: unknown) {
    const [, notice] = expected.find(([Exception]) => error instanceof Exception) ?? [];
    if (!notice) return tellError(error);
    yield* put(notice);
  };
