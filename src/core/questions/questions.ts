import type { Action } from '@reduxjs/toolkit';
import { delay, put, takeEvery, takeLatest } from 'typed-redux-saga';
import { languageChanged } from '@/core/language/actions';
import { eventsMissed } from '@/core/realtime/actions';
import { currencyChanged, setUserLogout, userLoginSuccess } from '@/core/session/actions';
import { unseen } from './unseen';

/** A part of the screen, by the action that asks for what it shows. */
interface Part {
  question: Action;
  /** Whether what it shows may be out of date once events were missed. */
  isDoubtful: () => boolean;
  /** Until when nobody has to ask again, in milliseconds: without end while the answer is on its way. */
  freshUntil?: number;
}

/** How long an answer counts as new, in ms. Parts of a page that only appear with the answer need no other. */
const FRESH = 1000;

const screen = new Set<Part>();

/** Has the question asked again whenever its answer may not hold any more, until the returned function is called. */
export function keepTrue(part: Part) {
  screen.add(part);
  return () => void screen.delete(part);
}

/** An action's type and fields say what is asked for. Functions don't, so the marks of `Followed` make no difference. */
export const nameOf = (question: Action) => JSON.stringify(question);

const partsOf = (question: Action) =>
  [...screen].filter((part) => part.question.type === question.type && nameOf(part.question) === nameOf(question));

export const isOnScreen = (question: Action) => partsOf(question).length > 0;

/** Whether a part of the screen has the answer on its way, or has just got it. */
export const isFresh = (question: Action) => partsOf(question).some(({ freshUntil = 0 }) => freshUntil > Date.now());

/** Marks the answer as being on its way, until the returned function is called. */
export function expectAnswer(question: Action) {
  const mark = (freshUntil: number) => {
    for (const part of partsOf(question)) part.freshUntil = freshUntil;
  };
  mark(Infinity);
  return () => mark(Date.now() + FRESH);
}

/** Asks again, unseen, for what the screen shows by one of these actions, since something has just changed it. */
export function* askAgain(...actions: { match(question: Action): boolean }[]) {
  for (const question of questionsOf([...screen]).values()) {
    if (actions.some((action) => action.match(question))) yield* put(unseen(question));
  }
}

/** Parts that show the same share one question. */
const questionsOf = (parts: Part[]) => new Map(parts.map(({ question }) => [nameOf(question), question]));

/** Asks again for all that is on the screen. */
export function* questionsSaga() {
  yield* takeEvery(eventsMissed, function* () {
    const doubtful = [...screen].filter(({ isDoubtful }) => isDoubtful());
    for (const question of questionsOf(doubtful).values()) yield* put(unseen(question));
  });

  // These empty the slices, so the wait shows.
  yield* takeLatest([currencyChanged, languageChanged, userLoginSuccess, setUserLogout], function* () {
    const before = [...screen];
    // What goes now has left by then, and what comes asks by itself.
    yield* delay(0);
    for (const question of questionsOf(before.filter((part) => screen.has(part))).values()) yield* put(question);
  });
}
