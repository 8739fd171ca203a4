/*
 * Tests the hooks for gifts, active bonuses and the bonus history against real reducers and sagas.
 * `renderHook` mounts a hook inside a `Provider` with a store from `startSlices`, and the requests
 * it causes are answered or failed by hand. Store changes that make a mounted hook render again
 * are wrapped in `act`, so that its effects have run before the next check. Each test starts only
 * the slices and sagas it needs, so no other requests get mixed in.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { Provider } from 'react-redux';
import { setUserUpdateData } from '@/_services/user/actions';
import { userReducer } from '@/_services/user/reducer';
import type { UserState } from '@/_services/user/types';
import { queriesSaga } from '@/core/queries/activeQueries';
import { inBackground } from '@/core/queries/backgroundFetch';
import { systemModalReducers } from '@/system/modals/reducer';
import { modalSaga } from '@/system/modals/sagas';
import { systemNotificationsReducers } from '@/system/notifications/reducer';
import { notificationSaga } from '@/system/notifications/sagas';
import { makeGift } from '@/testing/gift';
import { startSlices } from '@/testing/startSlices';
import { wsActiveBonusWagerPercent } from './actions';
import { useGiftRequests } from './activation';
import { getActiveBonusesAction, getActiveBonusesRemoveAction } from './active-bonuses/actions';
import { useActiveBonus } from './active-bonuses/hooks';
import type { ActiveBonus } from './active-bonuses/records';
import { activeBonusesReducers } from './active-bonuses/reducer';
import { promoActiveBonusesSaga } from './active-bonuses/sagas';
import { getBonusHistoryAction } from './bonus-history/actions';
import { useBonusHistory } from './bonus-history/hooks';
import { bonusHistoryReducers } from './bonus-history/reducer';
import { promoBonusHistorySaga } from './bonus-history/sagas';
import { GiftAuthRequiredException, NoBonusesException } from './exceptions';
import { refreshGiftsAction, useGiftsLabelCounter } from './firstBundle';
import { useShowDialogAboutForgottenGifts } from './hooks';
import { EPromoNotificationNames, sagaPromoNotification } from './notifications';
import { giftsReducers } from './reducer';
import { promoGiftsSaga } from './sagas/gifts';

it('fetches the gifts only once if the session has ended', async () => {
  // This reducer ignores all actions, so the player stays signed in for the hook although the
  // server says otherwise.
  const user = () => ({ user: { _id: 'emma' } }) as UserState;
  const app = startSlices({ promoGifts: giftsReducers, user }, [promoGiftsSaga]);
  const wrapper = ({ children }: { children: React.ReactNode }) => <Provider store={app.store}>{children}</Provider>;
  await renderHook(() => useGiftsLabelCounter(), { wrapper });

  let requests = 0;
  // The end of the session puts the status back to its initial value, which could make the hook
  // fetch again after every answer. Five rounds would expose such a loop; the rounds after the
  // first find no request, and the total stays 1.
  for (let answer = 0; answer < 5; answer += 1) {
    const calls = app.takeCalls();
    requests += calls.length;
    await act(async () => calls[0]?.fail(new GiftAuthRequiredException()));
  }
  expect(requests).toBe(1);
});

it('reminds of a paid gift once the gifts have loaded, and again after a change of currency', async () => {
  const emma = { user: { currency: 'EUR', game_currency: 'EUR' }, userStatus: {} } as UserState;
  // The real reducer is needed here, since the test changes the currency through an action.
  const user = (state = emma, action: UnknownAction) => userReducer(state, action);
  const slices = { promoGifts: giftsReducers, systemModal: systemModalReducers, user };
  const app = startSlices(slices, [queriesSaga, promoGiftsSaga, modalSaga]);
  const wrapper = ({ children }: { children: React.ReactNode }) => <Provider store={app.store}>{children}</Provider>;
  const modals = () => app.state().systemModal.map(({ id }) => id);
  // The first pause lets a request go out, the second lets the sagas open the modal after the
  // answer. Both run in real time.
  const answer = () =>
    act(async () => {
      await new Promise((resolve) => setTimeout(resolve, 5));
      await app.takeCalls()[0]?.answer({ gifts: [makeGift({ deposit_fulfilled: true })] });
      await new Promise((resolve) => setTimeout(resolve, 5));
    });

  // A load is already running when the hook mounts, so the reminder has to wait for that list and
  // not judge the empty one.
  app.dispatch(refreshGiftsAction());
  await renderHook(() => useShowDialogAboutForgottenGifts(), { wrapper });
  expect(modals()).toEqual([]);
  await answer();
  expect(modals()).toEqual(['giftsDepositFulfilled']);

  await act(() => app.dispatch(setUserUpdateData({ game_currency: 'USD' })));
  // The change of currency has closed the modal, and it stays closed until the gifts have been
  // loaded again.
  expect(modals()).toEqual([]);
  await answer();
  expect(modals()).toEqual(['giftsDepositFulfilled']);
});

it('keeps the notice about an activated gift while the gifts are fetched again', async () => {
  // Uses the real slice for notifications, so that the test can see whether a notice is still
  // there at the end.
  const slices = { promoGifts: giftsReducers, systemNotifications: systemNotificationsReducers };
  const app = startSlices(slices, [promoGiftsSaga, notificationSaga]);
  const wrapper = ({ children }: { children: React.ReactNode }) => <Provider store={app.store}>{children}</Provider>;
  const { result } = await renderHook(() => useGiftRequests(), { wrapper });
  let isBusy = true;
  const answer = (data: unknown) => act(async () => app.takeCalls()[0]?.answer(data));

  // The promise of `accept` isn't awaited inside `act`: it resolves only after the two answers
  // below, so waiting here would never end.
  await act(async () => {
    result.current.accept(makeGift()).then(() => {
      isBusy = false;
    });
  });
  const settings = { multiplier: 2, hours: 24 };
  app.dispatch(sagaPromoNotification(EPromoNotificationNames.giftTournamentBoosterActivated, { settings }));
  await answer({});
  // The gift is accepted, but the request counts as busy until the list has been fetched again.
  expect(isBusy).toBe(true);
  await answer({ gifts: [] });
  await waitFor(() => expect(isBusy).toBe(false));
  // Matching the whole array also proves that the notice is there only once.
  expect(app.state().systemNotifications).toMatchObject([{ id: 'giftTournamentBoosterActivated' }]);
});

it('fetches the history once on mounting, and again when a bonus has started or ended', async () => {
  const slices = { promoActiveBonuses: activeBonusesReducers, bonusHistory: bonusHistoryReducers };
  const app = startSlices(slices, [promoActiveBonusesSaga, promoBonusHistorySaga]);
  const wrapper = ({ children }: { children: React.ReactNode }) => <Provider store={app.store}>{children}</Provider>;
  await renderHook(() => useBonusHistory(), { wrapper });

  /** Responds with a list of these bonuses, and returns all requests. */
  const requestsWith = async (...ids: string[]) => {
    await act(() => app.dispatch(getActiveBonusesAction()));
    // Also picks up requests sent before this call, so the first use includes the history request
    // from mounting.
    const calls = app.takeCalls();
    const bonuses = ids.map((bonustransaction) => ({ bonustransaction }));
    // The same list goes to every request, including one for the history. `void` drops the
    // results, since `act` needs none of them.
    await act(async () => void (await Promise.all(calls.map(({ answer }) => answer({ bonuses })))));
    return [...calls, ...app.takeCalls()].map(({ operation }) => operation);
  };
  // The history comes first because mounting asked for it. The first list of bonuses doesn't count
  // as a change, so no second history request follows.
  expect(await requestsWith('welcome')).toEqual(['getBonusHistory', 'getActiveBonuses']);
  // The event changes only the progress of `welcome`, not which bonuses there are, so the history
  // isn't fetched.
  await act(() => app.dispatch(wsActiveBonusWagerPercent({ btr: 'welcome', cb: 1000, wb: 500, wt: 2000 })));
  expect(await requestsWith('welcome')).toEqual(['getActiveBonuses']);
  // `weekend` is new in the list, and the history request follows the answer that brought it.
  expect(await requestsWith('welcome', 'weekend')).toEqual(['getActiveBonuses', 'getBonusHistory']);
});

it('disables a bonus while it is being removed, also if an earlier refetch ends meanwhile', async () => {
  const app = startSlices({ promoActiveBonuses: activeBonusesReducers }, [promoActiveBonusesSaga]);
  const wrapper = ({ children }: { children: React.ReactNode }) => <Provider store={app.store}>{children}</Provider>;
  const bonus = { bonustransaction: 'welcome' } as ActiveBonus;
  const { result } = await renderHook(() => useActiveBonus(bonus), { wrapper });

  // The order matters: the list is requested before the removal, so its answer still contains the
  // bonus.
  await act(() => app.dispatch(getActiveBonusesAction()));
  await act(() => app.dispatch(getActiveBonusesRemoveAction('welcome')));
  const [refetch, removal] = app.takeCalls();
  await act(async () => refetch?.answer({ bonuses: [bonus] }));
  // Finding the bonus in the older list must not enable it again while the removal is still open.
  expect(result.current.isRemoving).toBe(true);
  await act(async () => removal?.fail(new Error()));
  // Only the failed removal itself makes the bonus available again.
  expect(result.current.isRemoving).toBe(false);
});

it('opens the last page if the new range has fewer pages', async () => {
  // The hook reads the slice of active bonuses too, but their saga is left out, so only history
  // requests are seen here.
  const app = startSlices({ promoActiveBonuses: activeBonusesReducers, bonusHistory: bonusHistoryReducers }, [
    promoBonusHistorySaga,
  ]);
  const wrapper = ({ children }: { children: React.ReactNode }) => <Provider store={app.store}>{children}</Provider>;
  const { result } = await renderHook(() => useBonusHistory(), { wrapper });
  // Answers the newest request with the given number of pages and returns the page numbers of all
  // requests since the last call.
  const answer = async (page_count: number) => {
    const calls = app.takeCalls();
    await act(async () => calls.at(-1)?.answer({ success: true, bonuses: [], total: 0, page_count }));
    return calls.map(({ request }) => request.pageNum);
  };
  expect(await answer(3)).toEqual([1]);
  await act(async () => result.current.setPageNum(3));
  expect(await answer(3)).toEqual([3]);
  await act(async () => result.current.onChangeDateRange(new Date(), new Date()));
  // The new range first asks for page 3 again, since its number of pages isn't known yet. The
  // answer says 2, so page 2 is requested next, and after that nothing more.
  expect(await answer(2)).toEqual([3]);
  expect(await answer(2)).toEqual([2]);
  expect(await answer(2)).toEqual([]);
});

it('shows a notice about an empty range, but not for background fetches', async () => {
  const app = startSlices({ bonusHistory: bonusHistoryReducers }, [promoBonusHistorySaga]);
  const query = getBonusHistoryAction({ dateFrom: dayjs(), dateTo: dayjs() });
  // Both rounds fail in the same way and differ only in the wrapper. `takeNotices` empties the
  // list in the first round, so the 0 of the second isn't affected by the earlier notice.
  for (const [requests, notices] of [
    [query, 1],
    [inBackground(query), 0],
  ] as const) {
    app.dispatch(requests);
    await app.takeCalls()[0]?.fail(new NoBonusesException());
    expect(app.takeNotices()).toHaveLength(notices);
  }
});
