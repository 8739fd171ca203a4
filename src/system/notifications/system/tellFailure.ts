import type { Action } from '@reduxjs/toolkit';
import { call, put } from 'typed-redux-saga';
import { logFailure } from '@/core/log';
import { tellError } from './notifications';

/**
 * For the load of something that the player waits for: of a failure it tells the player (`tellError`) and, by
 * `toAction`, the slice.
 */
export const tellFailure = <A extends Action>(load: (action: A) => Generator, toAction?: (action: A) => Action) =>
  function* (action: A) {
    try {
      yield* call(load, action);
    } catch (error) {
      logFailure(error);
      yield* put(tellError(error));
      if (toAction) yield* put(toAction(action));
    }
  };
