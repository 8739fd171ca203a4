/*
 * Runs `routerSaga` with a history of its own and a fake clock, without a store. `navigate` sends
 * it one route change, lets a second pass and returns the final URL with the dispatched actions,
 * each with its time. The tests compare whole lists, so an extra action, another order or another
 * delay makes them fail.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { runSaga, stdChannel } from 'redux-saga';
import { EFeatureFlags } from '@/core/init-data/enums';
import { changeRoute, type RouteChange } from '@/core/routing/actions';
import { createAppHistory, HistoryWrapper } from '@/core/routing/history';
import { routerSaga } from './sagas';

jest.useFakeTimers();
beforeAll(() => {
  jest.spyOn(console, 'group').mockImplementation();
});

const prev = { pathname: '/start', search: '?x=1' };
const onboarding = '@onboarding/SHOW_GIFT_ONBOARDING';
const cleared = '@notification/REMOVE_SYSTEM_NOTIFICATION';

/** Runs the saga for a route change. Returns the final location, and the dispatched actions with their times in ms. */
async function navigate(change: RouteChange, flags: Partial<Record<EFeatureFlags, boolean>> = {}) {
  const history = new HistoryWrapper(createAppHistory({ path: '/start?x=1' }));
  const channel = stdChannel();
  const start = Date.now();
  const dispatched: unknown[] = [];
  // Records whichever payload the action has. One without any, such as `cleared`, becomes just its
  // time and type.
  const dispatch = ({ type, notification, modal, state }: UnknownAction) =>
    dispatched.push([Date.now() - start, type, notification ?? modal ?? state].filter((part) => part !== undefined));

  const task = runSaga(
    { channel, dispatch, getState: () => ({ initData: { featureFlags: flags } }), context: { history } },
    routerSaga,
  );
  // Has to come after `runSaga`, since the channel drops an action that no saga is waiting for
  // yet.
  channel.put(changeRoute(change));
  // Also advances `Date.now`, so a delay of 500 ms is recorded as 500 without a real wait. The
  // async variant lets promises settle between timers.
  await jest.advanceTimersByTimeAsync(1000);
  task.cancel();

  const { pathname, search, state } = history.instance.location;
  return { url: pathname + search, state, dispatched };
}

const info = (id: string, more = {}) => [0, '@notification/SHOW_SYSTEM_NOTIFICATION', { id, status: 'info', ...more }];

// With both parameters, the purse notice is shown and the `gamstop` modal is not. `selfExcluded`
// has no effect here because its feature flag is off, and the chat opens for `1` but not for
// `true`.
it.each<[string, unknown[]]>([
  ['/deposit', []],
  ['/deposit?purse_confirmed=1&gamstop=1', [info('purseConfirmed', { showOnAllPages: true })]],
  ['/deposit?gamstop=1', [[0, '@modal/SHOW_SYSTEM_MODAL', { id: 'gamstopModal' }]]],
  ['/deposit?selfExcluded=1', []],
  ['/deposit?online-support=true', []],
  ['/deposit?online-support=1', [[500, '@managers/SET_SUPPORT_CHAT_POPUP_STATE', 'show']]],
])('opens %s and dispatches %j', async (location, notices) => {
  expect(await navigate({ action: 'push', prev, next: { location, state: 's' } })).toEqual({
    url: location,
    state: 's',
    dispatched: [[0, cleared], ...notices],
  });
});

it('shows the notice about a self-exclusion if the register is enabled', async () => {
  const change: RouteChange = { action: 'push', prev, next: { location: '/?selfExcluded=1' } };
  const { dispatched } = await navigate(change, { [EFeatureFlags.UK_T431_GAMSTOP]: true });
  expect(dispatched).toEqual([[0, cleared], info('infoGreatBritan')]);
});

// Both values are removed from the URL, but only `1` is announced, after 100 ms. The rest of the
// query is written anew, which turns `%20` into `+`.
it.each([
  [
    '1',
    [
      [0, onboarding],
      [
        100,
        '@notification/SHOW_SYSTEM_NOTIFICATION',
        { id: 'locationQueryEmailConfirmAlert', status: 'success', showOnAllPages: true },
      ],
    ],
  ],
  ['2', [[0, onboarding]]],
])('removes the confirmation %s from the URL', async (confirmed, dispatched) => {
  const location = { pathname: `/deposit?confirmed=${confirmed}&x=a%20b` };
  expect(await navigate({ action: 'replace', next: { location } })).toMatchObject({
    url: '/deposit?x=a+b',
    dispatched,
  });
});

// The first case equals `prev` although its `search` lacks the question mark. The initial route
// leaves the URL as it is but still clears the notifications.
it.each<[string, RouteChange, unknown[]]>([
  ['to the same URL', { action: 'push', prev, next: { location: { pathname: '/start', search: 'x=1' } } }, []],
  ['without a previous location', { action: 'push', next: { location: '/deposit' } }, []],
  ['on the initial route', { action: 'init', next: { location: '/start?x=1' } }, [[0, cleared]]],
])('doesn’t navigate %s', async (_, change, dispatched) => {
  expect(await navigate(change)).toEqual({ url: '/start?x=1', state: null, dispatched });
});
