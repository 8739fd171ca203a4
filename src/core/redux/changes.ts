import type { Action, Middleware, Reducer } from '@reduxjs/toolkit';
import type { EffectMiddleware } from 'redux-saga';
import { effectTypes, getContext, type PutEffect, put, setContext } from 'redux-saga/effects';
import { changes } from './defineAction';

// An answer holds for the moment of its question: what has changed parts of a record since then is applied again on top
// of it. Loads and reducers do nothing for it, and a change is one because `defineChange` says so.

/** Time for which a change is kept, in ms: longer than any request takes. */
const KEPT = 300_000;

interface Change {
  change: Action;
  /** A late change is followed by repeats of those that are newer than it: they count only where it does. */
  late: Action;
  number: number;
  time: number;
}

/** The changes of the last minutes, in the order in which they hold. */
let recent: Change[] = [];

interface Question {
  number: number;
  isLoad?: boolean;
}

/** Numbers questions and changes in one order. */
let count = 0;

/** What the workflow has asked that now says this. */
const questions = new WeakMap<Action, Question>();

/** What a load has brought meanwhile is newer than what another brings that was asked for earlier, but than no save. */
function changesSince(question?: Question) {
  const isNewer = (change: Action) => {
    const other = questions.get(change);
    return !other?.isLoad || (question?.isLoad && other.number > question.number);
  };
  const since = question?.number ?? count;
  return recent
    .filter(({ number, change, late }) => number > since && isNewer(change) && isNewer(late))
    .map(({ change }) => change);
}

interface Asker {
  isLoad: boolean;
  lastQuestion?: Question;
}

const ASKER = 'asker';

/** Lets a workflow, with all that it calls, remember when it has asked last. */
export function* rememberQuestions(isLoad: boolean) {
  yield setContext({ [ASKER]: { isLoad } satisfies Asker });
}

/** Gives what the workflow has to call with every question that it sends. */
export function* questionNoter() {
  const asker = (yield getContext(ASKER)) as Asker | undefined;
  return () => {
    if (!asker) return;
    count += 1;
    asker.lastQuestion = { number: count, isLoad: asker.isLoad };
  };
}

/** Dates what a workflow says by its last question. */
export const dateAnswers: EffectMiddleware = (next) => (effect) =>
  next(isPut(effect) && !questions.has(effect.payload.action) ? putDated(effect) : effect);

const isPut = (effect?: PutEffect) => effect?.type === effectTypes.PUT && !effect.payload.channel;

function* putDated({ payload }: PutEffect): Generator<unknown, unknown> {
  // A notice may be one and the same record each time that it is said.
  const action = { ...payload.action };
  const asker = (yield getContext(ASKER)) as Asker | undefined;
  questions.set(action, asker?.lastQuestion ?? { number: count });
  return yield put(action);
}

/** Keeps the changes in the order in which they hold: a late one stands before those that are newer than its question. */
export const keepChanges: Middleware = () => (next) => (action) => {
  const said = action as Action;
  const newer = changesSince(questions.get(said));
  const result = next(action);
  if (changes.has(said.type)) {
    const time = Date.now();
    recent = recent.filter((change) => time - change.time < KEPT);
    for (const change of [said, ...newer]) {
      count += 1;
      recent.push({ change, late: said, number: count, time });
    }
  }
  return result;
};

/** Applies what is newer than an answer again, to the slices that the answer has changed. */
export const holdNewest =
  <State extends object>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) => {
    const answered = reducer(state, action);
    const newer = changesSince(questions.get(action));
    if (!newer.length || answered === state) return answered;

    const newest = newer.reduce(reducer as (state: State, change: Action) => State, answered);
    const names = Object.keys(answered) as (keyof State)[];
    const isAnswered = (name: keyof State) => answered[name] !== state?.[name];
    return Object.fromEntries(names.map((name) => [name, (isAnswered(name) ? newest : answered)[name]])) as State;
  };
