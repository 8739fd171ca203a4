/*
 * Runs the promotions reducer and sagas together against fake API calls, and checks the results
 * through selectors. Each test dispatches an action, takes the pending call, answers or fails it,
 * and then reads the state. Answers go through the real readers, so samples may leave out fields.
 */
import { list } from '@/core/http/readers';
import { queriesSaga } from '@/core/queries/activeQueries';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setUserLogout } from '@/core/session/actions';
import { startSlices } from '@/testing/startSlices';
import {
  getPromotionsSportQuest,
  getPromotionsWidgetsList,
  wsSportQuestsUpdateProgressBar,
  wsUserSportQuestPresentActivated,
} from './actions';
import { questProgressEvent, serverQuest, serverWidget } from './records';
import { promotions } from './reducer';
import { promotionsSaga } from './sagas';
import {
  getPromotionsSlugListRequestStatusSelector,
  getPromotionsWidgetsCasino,
  getPromotionsWidgetsSport,
  getSportQuestRequestStatusSelector,
  getSportQuestsSelector,
} from './selectors';

/**
 * `queriesSaga` runs beside the promotions sagas because the retry of a failed quest request is
 * scheduled through the active queries.
 */
const start = () => startSlices({ promotions }, [...promotionsSaga, queriesSaga]);

it('selects widgets by language and section', async () => {
  const { dispatch, state, takeCalls } = start();
  dispatch(getPromotionsWidgetsList());
  const widgets = list(serverWidget)([
    { _id: 'both', enabled: { en: true }, refers_to: ['casino', 'sports'] },
    { _id: 'live', enabled: { en: true, de: true }, refers_to: ['live_dealers'] },
    { _id: 'nowhere' },
  ]);
  // The answer is awaited so that the saga has stored the widgets before the selectors run.
  await takeCalls()[0]?.answer(widgets);
  const idsOf = (select: typeof getPromotionsWidgetsCasino, lang: string) =>
    select(lang)(state()).map(({ _id }) => _id);
  // The casino section includes "live", which refers only to live dealers. "nowhere" names neither
  // a language nor a section, so no selector returns it.
  expect(idsOf(getPromotionsWidgetsCasino, 'en')).toEqual(['both', 'live']);
  expect(idsOf(getPromotionsWidgetsSport, 'en')).toEqual(['both']);
  // "both" drops out here because its `enabled` has no entry for "de".
  expect(idsOf(getPromotionsWidgetsCasino, 'de')).toEqual(['live']);
});

it('updates the progress of a quest but not its target, and clears quests on sign-out', async () => {
  const { dispatch, state, takeCalls } = start();
  dispatch(getPromotionsSportQuest());
  await takeCalls()[0]?.answer([serverQuest({ id: 7, progress: { current: 1, total: 5 } })]);
  dispatch(wsSportQuestsUpdateProgressBar(questProgressEvent({ id: 7, progress: { current: 3, total: 10 } })));
  // The event carries a total of 10, yet the 5 from the first answer stays: only `current` is
  // taken over.
  expect(getSportQuestsSelector(state())[0]?.progress).toEqual({ current: 3, total: 5 });

  dispatch(setUserLogout());
  expect(getSportQuestsSelector(state())).toEqual([]);
  // The status must go back too, or the empty list would look like a finished load.
  expect(getSportQuestRequestStatusSelector(state())).toBe(ERequestStatus.INIT);
});

it('shows a newly activated quest even if the first request fails', async () => {
  // The failure is expected, so its error output is silenced until the end of the test.
  const log = jest.spyOn(console, 'error').mockImplementation();
  const { dispatch, state, takeCalls } = start();
  dispatch(wsUserSportQuestPresentActivated());
  await takeCalls()[0]?.fail();
  // This second call is the repeated request, as the first one was taken and failed above.
  await takeCalls()[0]?.answer([serverQuest({ id: 7 })]);
  expect(getSportQuestsSelector(state())).toHaveLength(1);
  log.mockRestore();
});

it('stores a failed request until the retry, while the status of the list stays pending', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const { dispatch, state, takeCalls } = start();
  dispatch(getPromotionsWidgetsList());
  await takeCalls()[0]?.fail();
  // The list's own status doesn't show the failure. Only `failedRequests` tells a failed load from
  // one that is still running.
  expect(getPromotionsSlugListRequestStatusSelector(state())).toBe(ERequestStatus.PENDING);
  expect(state().promotions.failedRequests).toHaveLength(1);

  dispatch(getPromotionsWidgetsList());
  expect(state().promotions.failedRequests).toEqual([]);
  log.mockRestore();
});
