/*
 * Checks two parts of the live prize fund: which subscriptions the hook dispatches as its list of
 * rounds changes, and how an event changes a stored round. The hook runs with a store that has no
 * sagas, so only its dispatched actions count. The events pass through the real reader, saga and
 * reducer.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { startSlices } from '@/testing/startSlices';
import { setTournaments, updateWSTournamentPrizeFund, wsTournamentSubscription } from './actions';
import { useTournamentsSubscribe } from './hooks';
import { prizeFundEvent } from './records';
import { tournamentDetails } from './reducer';
import { tournamentsSaga } from './sagas';
import type { Tournament } from './types';

it('resubscribes only when the set of rounds changes, and not while the list is empty', () => {
  const { store } = startSlices({}, []);
  const dispatch = jest.spyOn(store, 'dispatch');
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { rerender, unmount } = renderHook((ids: string[]) => useTournamentsSubscribe(ids), {
    initialProps: [],
    wrapper,
  });
  const takeSent = () => {
    // Shortens each action to a sign and its ids: '+' for a subscription, '-' for an
    // unsubscription, whose data is the bare array of ids.
    const sent = dispatch.mock.calls.map(([action]) => {
      const { type, data } = action as ReturnType<typeof wsTournamentSubscription>;
      return type === wsTournamentSubscription.type
        ? ['+', ...data.round_ids]
        : ['-', ...(data as unknown as string[])];
    });
    dispatch.mockClear();
    return sent;
  };
  expect(takeSent()).toEqual([]);

  rerender(['a', 'b', 'a']);
  expect(takeSent()).toEqual([['+', 'a', 'b']]);
  // Neither another order nor an empty list sends anything. The subscription to 'a' and 'b' stays
  // until ['a'] replaces it, and is then ended first.
  rerender(['b', 'a']);
  rerender([]);
  expect(takeSent()).toEqual([]);
  rerender(['a']);
  expect(takeSent()).toEqual([
    ['-', 'a', 'b'],
    ['+', 'a'],
  ]);
  unmount();
  expect(takeSent()).toEqual([['-', 'a']]);
});

// Columns: name, fund by currency, growth by currency, expected fields. With USD alone the saga
// gets no finite amount and stores nothing, so the fund stays at 100.
it.each([
  ['updates the fund and its growth', { EUR: 900 }, { EUR: 5 }, { prizeFundAmount: 900, bankDelta: 5 }],
  ['keeps the growth if the event has none', { EUR: 900 }, {}, { prizeFundAmount: 900, bankDelta: 1 }],
  ['parses amounts sent as strings', { EUR: '900' }, { EUR: '5' }, { prizeFundAmount: 900, bankDelta: 5 }],
  ['keeps the fund if it can’t be converted', { USD: 900 }, {}, { prizeFundAmount: 100, bankDelta: 1 }],
])('%s', (_, prize_fund_by_currency, bank_delta_by_currency, expected) => {
  const { dispatch, state } = startSlices({ tournaments: tournamentDetails }, tournamentsSaga);
  // The id is a text here and a number in the event, and the two must still match.
  const race = { _id: '7', slug: 'race', prizeFundAmount: 100, bankPeriod: 1, bankAnimation: 1, bankDelta: 1 };
  dispatch(setTournaments([race as unknown as Tournament]));
  dispatch(
    updateWSTournamentPrizeFund(
      prizeFundEvent({
        tournament_id: 7,
        prize_fund_by_currency,
        bank_delta_by_currency,
        bank_period: 1,
        bank_animation: true,
      }),
    ),
  );
  expect(state().tournaments.tournaments.race).toMatchObject(expected);
});
