import type { Action } from '@reduxjs/toolkit';
import { actionChannel, call, put, race, take } from 'typed-redux-saga';
import type { ActionCreator } from '@/core/redux/defineAction';
import { sleep } from './sleep';

/** Puts an action that someone answers with another, and gives that answer, or nothing when the time is over. */
export function* ask<C extends ActionCreator<string, never[], object>>(
  question: Action,
  answer: C,
  patience = Number.POSITIVE_INFINITY,
) {
  // The answer may come while the question is still being put.
  const answers = yield* actionChannel(answer.type);
  try {
    yield* put(question);
    const { heard } = yield* race({ heard: take(answers), silence: call(sleep, patience) });
    return heard as ReturnType<C> | undefined;
  } finally {
    answers.close();
  }
}
