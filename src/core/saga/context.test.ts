/*
 * Checks when a removal is applied again to a response that still contains the removed item. A
 * saga requests a list in a loop, and the test resolves each request by hand, so it decides
 * whether the removal comes before or after the request is sent.
 */
import { configureStore, createReducer, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { call, put, take } from 'typed-redux-saga';
import { defineAction } from '@/core/redux/defineAction';
import { logPatches, reapplyPatches, stampResponses } from '@/core/redux/patchLog';
import { context } from './context';
import { takeEach } from './watchers';

const follow = defineAction('test/FOLLOW');
const refetchActive = defineAction('test/ASK_AGAIN');
const setIds = defineAction('test/SET_IDS', (ids: string[]) => ({ ids }));
const removeId = defineAction('test/REMOVE_ID', (id: string) => ({ id }), { reapplyAfterOlderResponses: true });

it('stamps each request when it is sent, even if the API was taken from the context earlier', async () => {
  const answers: ((ids: string[]) => void)[] = [];
  const getFooterData = () => new Promise<string[]>((resolve) => void answers.push(resolve));
  const saga = createSagaMiddleware({
    context: { API: { Footer: { getFooterData } } },
    effectMiddlewares: [stampResponses],
  });
  const reducer = createReducer([] as string[], (builder) =>
    builder
      .addCase(setIds, (_, { ids }) => ids)
      .addCase(removeId, (state, { id }) => state.filter((other) => other !== id)),
  );
  const store = configureStore({
    reducer: reapplyPatches((state: { ids: string[] } | undefined, action) => ({ ids: reducer(state?.ids, action) })),
    middleware: () => new Tuple(saga, logPatches),
  });
  saga.run(() =>
    takeEach(follow, function* () {
      // Read once, before the loop. The second request uses the same `Footer`, so its stamp has to
      // come from the call itself.
      const { Footer } = yield* context('API');
      while (true) {
        yield* put(setIds((yield* call(() => Footer.getFooterData())) as never));
        yield* take(refetchActive);
      }
    }),
  );
  const answer = async (...ids: string[]) => {
    answers.pop()?.(ids);
    // Lets the promise and the saga's `put` finish before the state is read.
    await new Promise(setImmediate);
    return store.getState().ids;
  };

  store.dispatch(follow());
  // The first request is already waiting here, so its response is older than the removal, and
  // `gone` is filtered out of it.
  store.dispatch(removeId('gone'));
  expect(await answer('gone', 'there')).toEqual(['there']);

  // It is in the response again, because the server processed the removal before this request.
  store.dispatch(refetchActive());
  expect(await answer('gone', 'there')).toEqual(['gone', 'there']);
});
