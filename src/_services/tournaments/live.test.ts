/*
 * Runs the tournament actions, sagas and selectors in a complete app, opened once for all the
 * tests below. The store, the history and the socket therefore carry over from one test to the
 * next. Each test dispatches actions and waits until the socket, the URL or the state shows the
 * outcome. Together they follow subscriptions through a reconnect, the redirect to a dated round,
 * a round that ends, and the refetch after a first bet.
 */
import { waitFor } from '@testing-library/react-native';
import type { Socket } from 'socket.io-client';
import { getSocketIOConfigSelector } from '@/core/init-data/selectors';
import { disconnectSocket, getSocket } from '@/core/realtime/socket';
import { history } from '@/core/routing/history';
import { type OpenedApp, openApp } from '@/testing/openApp';
import {
  getTournamentBySlug,
  getTournamentsList,
  setTournaments,
  updateWSTournamentTrigger,
  wsTournamentSubscription,
  wsTournamentUnsubscription,
} from './actions';
import { getTournamentsOrderedListSelector } from './selectors';
import type { Tournament } from './types';

let app: OpenedApp;

const state = () => app.store.getState();
const dispatch: OpenedApp['store']['dispatch'] = (action) => app.store.dispatch(action);

beforeAll(async () => {
  for (const method of ['info', 'error', 'group'] as const) console[method] = () => {};
  app = await openApp();
});
afterAll(() => app.server.close());

it('repeats the active subscriptions once after a reconnect', async () => {
  const follow = (...ids: string[]) => dispatch(wsTournamentSubscription({ round_ids: ids, events: [] }));
  follow('before there was a connection');
  const socket = getSocket(getSocketIOConfigSelector(state())) as Socket;
  const send = jest.spyOn(socket, 'emit');
  // `splice(0)` empties the spy's record while reading it, so a call returns only the commands
  // sent since the previous call.
  const sent = () => send.mock.calls.splice(0).map(([, { cmd, data }]) => [cmd, data.round_ids]);
  await waitFor(() => expect(send).toHaveBeenCalled());

  follow('a', 'b');
  follow('c');
  dispatch(wsTournamentUnsubscription(['a', 'b']));
  expect(sent()).toEqual([
    ['tournament_events_subscribe', ['before there was a connection']],
    ['tournament_events_subscribe', ['a', 'b']],
    ['tournament_events_subscribe', ['c']],
    ['tournament_events_unsubscribe', ['a', 'b']],
  ]);

  // Both changes happen without a connection. Afterwards 'c' must not come back, and 'd' must be
  // sent once, although it was dispatched offline and is also in the list of active subscriptions.
  disconnectSocket();
  dispatch(wsTournamentUnsubscription(['c']));
  follow('d');
  await waitFor(() => expect(socket.connected).toBe(true));
  expect(sent()).toEqual([
    ['tournament_events_subscribe', ['before there was a connection']],
    ['tournament_events_subscribe', ['d']],
  ]);
});

it('redirects a link without a date to the current round, unless the player has left the page', async () => {
  history.push('/casino');
  history.push('/tournaments/midnight-race');
  dispatch(getTournamentBySlug('midnight-race'));
  await waitFor(() => expect(history.location.pathname).toMatch(/^\/tournaments\/midnight-race\/[\d-]+$/));
  // Going back reaches the casino only if the redirect replaced the entry without a date. A pushed
  // entry would lead back to that link.
  history.goBack();
  expect(history.location.pathname).toBe('/casino');

  history.push('/tournaments/live-masters');
  dispatch(getTournamentBySlug('live-masters'));
  // Leaves before the response arrives. The wait below proves that the round was stored, so the
  // unchanged path isn't just a response that is still pending.
  history.push('/game-iframe/neon-ronin');
  await waitFor(() => expect(Object.keys(state().tournaments.tournaments).join()).toContain('live-masters/'));
  expect(history.location.pathname).toBe('/game-iframe/neon-ronin');
});

it('loads a finished round together with its successor', async () => {
  const dashes = () =>
    getTournamentsOrderedListSelector(state())
      .filter(({ slug }) => slug.startsWith('five-minute-dash/'))
      .map(({ slug, currentState }) => [currentState, slug]);
  dispatch(getTournamentsList());
  await waitFor(() => expect(dashes()).toHaveLength(2));
  const [[, running] = []] = dashes();

  const now = Date.now();
  // Holds the clock five minutes ahead, so the next list must report the round that was running as
  // finished.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now + 5 * 60_000);
  dispatch(getTournamentsList());
  await waitFor(() => expect(dashes()).toContainEqual(['finished', running]));
  expect(dashes()[0]?.[0]).toBe('active');
  clock.mockRestore();
});

it('refetches the tournaments of a game after the first bet in a round', async () => {
  const bet = (game: string, round: Partial<Tournament>) => {
    // The URL comes first because the saga reads the open games from it when the trigger arrives.
    history.push(`/game-iframe/${game}?gId0=${game}`);
    dispatch(setTournaments([{ _id: game, slug: `race/${game}`, ...round } as Tournament]));
    dispatch(updateWSTournamentTrigger({ tournament_id: game, trigger: [{ 'win streak': 1 }] }));
  };
  // This round already has a `userStatus`, so only the second bet may load anything.
  bet('cherry-parade', { userStatus: { trigger: [], score: 0, prize: 0 } });
  bet('neon-ronin', {});
  await waitFor(() => expect(Object.keys(state().game.gameTournaments)).toEqual(['neon-ronin']));
});
