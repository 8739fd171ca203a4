import { list } from '@/core/http/readers';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setUserLogout } from '@/core/session/actions';
import { startSlices } from '@/testing/startSlices';
import { getPromotionsSportQuest, getPromotionsWidgetsList, wsSportQuestsUpdateProgressBar } from './actions';
import { questProgress, serverQuest } from './pageRecords';
import { serverWidget } from './records';
import { promotions } from './reducer';
import { promotionsSaga } from './sagas';
import {
  getPromotionsSlugListRequestStatusSelector,
  getPromotionsWidgetsCasino,
  getPromotionsWidgetsSport,
  getSportQuestRequestStatusSelector,
  getSportQuestsSelector,
} from './selectors';

const start = () => startSlices({ promotions }, promotionsSaga);

it('sorts the widgets of a language by the section for which they are meant', async () => {
  const { dispatch, state, takeCalls } = start();
  dispatch(getPromotionsWidgetsList());
  const widgets = list(serverWidget)([
    { _id: 'both', enabled: { en: true }, refers_to: ['casino', 'sports'] },
    { _id: 'live', enabled: { en: true, de: true }, refers_to: ['live_dealers'] },
    { _id: 'nowhere' },
  ]);
  await takeCalls()[0]?.answer(widgets);
  const idsOf = (select: typeof getPromotionsWidgetsCasino, lang: string) =>
    select(lang)(state()).map(({ _id }) => _id);
  expect(idsOf(getPromotionsWidgetsCasino, 'en')).toEqual(['both', 'live']);
  expect(idsOf(getPromotionsWidgetsSport, 'en')).toEqual(['both']);
  expect(idsOf(getPromotionsWidgetsCasino, 'de')).toEqual(['live']);
});

it('moves a quest live, keeps its target, and takes it along with the player', async () => {
  const { dispatch, state, takeCalls } = start();
  dispatch(getPromotionsSportQuest());
  await takeCalls()[0]?.answer([serverQuest({ id: 7, progress: { current: 1, total: 5 } })]);
  dispatch(wsSportQuestsUpdateProgressBar(questProgress({ id: 7, progress: { current: 3, total: 10 } })));
  expect(getSportQuestsSelector(state())[0]?.progress).toEqual({ current: 3, total: 5 });

  dispatch(setUserLogout());
  expect(getSportQuestsSelector(state())).toEqual([]);
  expect(getSportQuestRequestStatusSelector(state())).toBe(ERequestStatus.INIT);
});

it('keeps a failed list as pending, and knows of the failure until it is asked for again', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const { dispatch, state, takeCalls } = start();
  dispatch(getPromotionsWidgetsList());
  await takeCalls()[0]?.fail();
  expect(getPromotionsSlugListRequestStatusSelector(state())).toBe(ERequestStatus.PENDING);
  expect(state().promotions.failedRequests).toHaveLength(1);

  dispatch(getPromotionsWidgetsList());
  expect(state().promotions.failedRequests).toEqual([]);
  log.mockRestore();
});
