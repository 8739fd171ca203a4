/*
 * Sends events from the demo server through the app's realtime sagas and checks which actions come
 * out. `listen` provides a minimal store that only records actions, and `recordTypes` notes which
 * type each creator produced, so the first test needs no list of expected types. All tests share
 * one socket. The first test gives it its address and connects it, so the others can't run without
 * it.
 */
import { type DemoServer, startServer } from '@demo/server';
import { configureStore, Tuple, type UnknownAction } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import createSagaMiddleware from 'redux-saga';
import type { Socket } from 'socket.io-client';
import { eventActionMap, signedInOnlyEvents } from '@/app/features';
import { getSocket, startRealtime } from '@/core/realtime/socket';
import type { EventActionMap } from '@/core/realtime/types';
import { createRealtimeSagas } from './sagas';

let server: DemoServer;
let sid = '';
beforeAll(async () => {
  server = await startServer();
  // This request opens a session. Its id goes along with each call to the console, so that the
  // server knows which session is meant.
  sid = (await (await fetch(`${server.address}/jsapi/user/info`)).json()).meta.sid;
  await startRealtime();
});
afterAll(async () => {
  // Disconnects before the server closes, because a socket.io client tries to reconnect by default
  // when its connection breaks.
  (getSocket() as Socket).off().disconnect();
  await server.close();
});

/** The type of the last action created for each event. */
const types = new Map<string, string>();
const recordTypes = (creators: EventActionMap): EventActionMap =>
  Object.fromEntries(
    Object.entries(creators).map(([event, create]) => [
      event,
      (data) => {
        const action = create(data);
        // A creator may return nothing for some data. No type is noted then.
        if (action) types.set(event, action.type);
        return action;
      },
    ]),
  );

/** Runs only the realtime sagas, so that no event affects the next one. */
function listen(user: object | false = {}) {
  const actions: UnknownAction[] = [];
  const sagaMiddleware = createSagaMiddleware({ context: { ws: getSocket } });
  configureStore({
    // The state never changes, so the default value decides for the whole run whether somebody is
    // signed in: `{}` stands for a player, `false` for nobody.
    reducer: (state: object = { user: { user } }, action: UnknownAction) => {
      // Leaves out the actions that Redux dispatches itself when the store is created.
      if (!action.type.startsWith('@@redux')) actions.push(action);
      return state;
    },
    middleware: () => new Tuple(sagaMiddleware),
  });
  for (const saga of createRealtimeSagas(
    Promise.resolve({ eventActionMap: recordTypes(eventActionMap), signedInOnlyEvents }),
  ))
    sagaMiddleware.run(saga);
  // The list goes on growing after the return, so callers wait for its content.
  return actions;
}

async function callConsole(path: string, body?: object) {
  const answer = await fetch(`${server.address}/console/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: { 'X-Sid': sid, 'Content-Type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  return answer.json();
}

it('dispatches the action for every event of the local server’s console, with the data that its feature uses', async () => {
  const signIn = () => callConsole('session', { player: server.players[0]?.login });
  await signIn();
  const actions = listen();
  const socket = getSocket({ url: server.address, path: '/stream' });
  await waitFor(() => expect(socket.connected).toBe(true));

  const { situations }: { situations: { event?: string }[] } = await callConsole('state');
  const arrived = new Set<string>();
  for (const [index, { event }] of situations.entries()) {
    // Skips buttons that send no event or one that the app doesn't handle. `index` still counts
    // them, because the server finds the button by its place in the full list.
    if (!event || !(event in eventActionMap)) continue;
    // One of the events signs in a new player, who has no data yet.
    await signIn();
    // Empties the list in place, because the store's reducer keeps adding to this same array.
    actions.length = 0;
    await callConsole('situation', { index });
    // A button can send further events.
    await waitFor(() => expect(actions.map(({ type }) => type)).toContain(types.get(event) ?? event));
    arrived.add(event);
  }
  // Comparing names instead of a count makes a failure show which events lack a button.
  const eventsWithoutButton = Object.keys(eventActionMap).filter((event) => !arrived.has(event));
  expect({ eventsWithoutButton }).toEqual({ eventsWithoutButton: [] });
});

it('handles events without data if their feature needs none', async () => {
  const actions = listen();
  const events = {
    canceled_minbonus: '@promo/WS_ACTIVE_BONUS_CANCELED_MIN_BONUS',
    user_gifts_updated: '@promo/WS_PROMO_USER_GIFTS_UPDATED',
    user_present_removed: '@promo/WS_PROMO_NAVIGATE_TO_PROMO',
    user_freespin_present: '@promo/WS_PROMO_NAVIGATE_TO_PROMO',
    user_cash_bonus_present: '@promo/WS_PROMO_NAVIGATE_TO_PROMO',
    user_freespin_present_activated: '@promo/WS_PROMO_USER_FREESPIN_PRESENT_ACTIVATED',
    payout_request_check_user_profile_on_threshold:
      '@cashier/WS_CASHIER_PAYOUT_REQUEST_CHECK_USER_PROFILE_ON_THRESHOLD',
  };
  // Emits each event without any data, so the creators have to cope with its absence.
  for (const event of Object.keys(events)) server.emit(event);
  // The server sends other events, too, such as live results.
  const received = () => actions.map(({ type }) => type).filter((type) => Object.values(events).includes(type));
  // Seven events have to give exactly seven actions in the same order, including the three that
  // share one type.
  await waitFor(() => expect(received()).toEqual(Object.values(events)));
});

it.each([
  ['invoice_commission_confirmation_required', { invoice_id: 'i1' }, { payout_commission_amount: 0 }],
  ['update_notification_strip', { _type: 'bigwin', game: { seo_slug: 'yeti' } }, { game: { seo_slug: 'yeti' } }],
  ['show_user_popup', { image_id: 7, is_external_link: 'false' }, { image_id: '7', is_external_link: false }],
  ['user_contest_qualified', { slug: 'cup', name: { en: 'Cup', de: 7 } }, { name: { en: 'Cup', de: '7' } }],
])('reads incomplete or loosely typed data of %s', (event, data, expected) => {
  // Readers fill in and convert values: a missing commission becomes 0, the number 7 becomes "7"
  // and the text "false" becomes false. `toMatchObject` ignores further fields.
  expect(eventActionMap[event]?.(data)).toMatchObject({ data: expected });
});

it('ignores events for players while nobody is signed in', async () => {
  const actions = listen(false);
  // The logout is sent last and is handled for guests, too. Its action arriving alone shows that
  // the two events before it were ignored, not just late.
  for (const event of ['low_money', 'users_documents_required', 'user_logout']) server.emit(event);
  await waitFor(() => expect(actions).toEqual([eventActionMap.user_logout?.({})]));
});
