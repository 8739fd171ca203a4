/*
 * Checks that workflows started after the store still get the earlier actions, in the order in
 * which they were said. The reducer returns a constant, so only the list `heard` tells what has
 * happened. Words are said on both sides of `late.start`: the first two reach the late workflows
 * by replay, the last one directly.
 */
import { configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { put } from 'typed-redux-saga';
import { defineAction } from '@/core/redux/defineAction';
import { takeEach } from '@/core/saga/watchers';
import { createLateWorkflows } from './lateWorkflows';

const say = defineAction('test/SAY', (word: string) => ({ word }));
const hear = defineAction('test/HEAR', (word: string) => ({ word }));

it('lets late workflows hear everything once and in turn, and leaves the early ones alone', () => {
  const early = createSagaMiddleware();
  const late = createLateWorkflows({});
  const heard: string[] = [];
  // `late.middleware` comes first and notes what early workflows put, too, since a `put` passes
  // through the whole chain.
  const store = configureStore({ reducer: () => 0, middleware: () => new Tuple(late.middleware, early) });
  early.run(function* () {
    yield* takeEach(say, ({ word }) => heard.push(`early ${word}`));
    yield* put(say('by a workflow'));
  });
  store.dispatch(say('before'));

  late.start([
    function* () {
      yield* takeEach(say, function* ({ word }) {
        yield* put(hear(word));
      });
    },
    function* () {
      yield* takeEach([say, hear], ({ type, word }) => heard.push(`late ${type} ${word}`));
    },
  ]);
  store.dispatch(say('after'));

  expect(heard).toEqual([
    'early by a workflow',
    'early before',
    'late test/SAY by a workflow',
    'late test/HEAR by a workflow',
    'late test/SAY before',
    'late test/HEAR before',
    'early after',
    'late test/SAY after',
    'late test/HEAR after',
  ]);
});
