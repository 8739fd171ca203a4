/*
 * Tests the start of games in the whole app against a test server. Each test dispatches an action,
 * then compares the URL, the open notices and the stored game data. One app is shared by all
 * tests: game data, notices and the URL are reset before each of them, but the user is not. The
 * tests in the `describe` block run signed in, those after it as a visitor.
 */
import { waitFor } from '@testing-library/react-native';
import { type GameData, playGame, removeGameData, setGameDataByGameSlug } from '@/_services/games/play';
import { setUserUpdateData } from '@/_services/user/actions';
import { history } from '@/core/routing/history';
import { cookieManager } from '@/core/storage/cookieManager';
import { ECookiesNames } from '@/core/storage/keys';
import { removeAllModal } from '@/system/modals/actions';
import { getModals } from '@/system/modals/selectors';
import { removeAllNotification } from '@/system/notifications/actions';
import { getNotifications } from '@/system/notifications/selectors';
import { type OpenedApp, openApp } from '@/testing/openApp';
import { getGameDataByGameSlug } from './actions';
import { getGameData } from './selectors';
import { setGameSEODataAction } from './seo/actions';
import type { GameSeoRecord } from './seo/records';

let app: OpenedApp;

const state = () => app.store.getState();
const dispatch: OpenedApp['store']['dispatch'] = (action) => app.store.dispatch(action);
const games = () => Object.keys(getGameData(state()));
const currentUrl = () => history.location.pathname + history.location.search;
/**
 * Notifications come before modals, and the expected lists below depend on that order.
 */
const openNotices = () => [...getNotifications(state()), ...getModals(state())].map(({ id }) => id);

beforeAll(async () => {
  for (const method of ['info', 'error', 'group'] as const) console[method] = () => {};
  app = await openApp();
});
beforeEach(async () => {
  dispatch(removeGameData());
  dispatch(removeAllNotification());
  dispatch(removeAllModal());
  // A start that doesn't navigate leaves this URL, which is why it appears among the expected
  // results.
  history.push('/game-iframe/x?gId0=x');
});
afterAll(() => app.server.close());

describe('A player', () => {
  beforeAll(() => app.signIn('emma'));
  afterAll(() => app.signOut());

  // Columns are the game, the final URL and the notices. An empty list of notices means that the
  // game has to start.
  it.each([
    ['neon-ronin', '/game-iframe/x?gId0=x', []],
    ['yeti-on-the-loose', '/', ['gameNotPlayableWithBonusAlert']],
    ['royal-plums', '/', ['gameNotPlayableWithBonusAlert']],
    ['peach-perfect', '/games/slots', ['gameNotPlayableWithBonusAlert']],
    ['seahorse-serenade', '/game-iframe/x?gId0=x', ['gameNotPlayableWithGameCurrencyAlert', 'gameCurrencySelector']],
    ['salamander-seven', '/game-iframe/x?gId0=x', ['gameNotPlayableWithGameCurrencyAlert', 'gameCurrencySelector']],
    ['voltage-vixen', '/game-iframe/x?gId0=x', ['serverMessage500']],
    ['unknown', '/game-iframe/x?gId0=x', ['serverMessage500']],
  ])('opens %s, ends at %s and shows %j', async (slug, expected, notices) => {
    // Taken before the start, so that a redirect that adds a history entry is noticed.
    const { index } = history;
    dispatch(getGameDataByGameSlug(slug, false));
    // Both lists are empty after the reset, so the first entry in either marks the outcome, be it
    // a failure or a start.
    await waitFor(() => expect([...openNotices(), ...games()]).not.toEqual([]));
    // The back button doesn't return to a game that failed to start.
    expect(history.index).toBeLessThanOrEqual(index);
    expect({ notices: openNotices(), url: currentUrl() }).toEqual({ notices, url: expected });
    // A game that started is stored under its slug; one that failed must leave no data.
    expect(games()).toEqual(notices.length ? [] : [slug]);
    if (slug === 'salamander-seven') expect(state().game.allowedCurrencies).toEqual(['USD', 'GBP']);
  });

  it('opens a game that is named like its category', () => {
    // The last part of this category URL equals the game's id, which must not be taken for the
    // game being open already.
    history.push('/casino/plinko');
    dispatch(playGame({ gid: 'plinko' }));
    expect(currentUrl()).toBe('/game-iframe/plinko');
  });

  it('switches to the real game if there is no demo, and says so', async () => {
    // The switch shows in the URL: `demo=1` has to disappear while `gId0` stays.
    history.push('/game-iframe/dragons-tithe?gId0=dragons-tithe&demo=1');
    dispatch(getGameDataByGameSlug('dragons-tithe', true));
    await waitFor(() => expect(currentUrl()).toBe('/game-iframe/dragons-tithe?gId0=dragons-tithe'));
    expect(openNotices()).toEqual(['realGameStarted']);
  });

  it('ignores responses of cancelled starts and of games that were closed', async () => {
    // The delay makes the demo's response arrive after that of the real game, which is requested
    // second.
    const release = app.server.faults.add({ path: '/jsapi/mobile_demo_iframe_url/neon-ronin', delay: 300 });
    dispatch(getGameDataByGameSlug('neon-ronin', true));
    dispatch(getGameDataByGameSlug('neon-ronin', false));
    await waitFor(() => expect(games()).toEqual(['neon-ronin']));
    // Remembers the real game's session. Once the late demo response is in, the same session must
    // still be stored.
    const { session } = getGameData(state())['neon-ronin'] ?? {};
    await app.requests.finished();
    expect(getGameData(state())['neon-ronin']?.session).toBe(session);

    // Second case: the game is closed while its request is still running, so the response must not
    // bring it back.
    dispatch(getGameDataByGameSlug('neon-ronin', true));
    dispatch(removeGameData());
    await app.requests.finished();
    expect(games()).toEqual([]);
    release();
  });

  it('closes the demo even if the real game fails to start', async () => {
    dispatch(getGameDataByGameSlug('neon-ronin', true));
    await waitFor(() => expect(games()).toEqual(['neon-ronin']));
    // Added only after the demo has started, so that the failure hits the change to the real game.
    app.server.faults.add({ path: '/jsapi/mobile_iframe_url/neon-ronin', status: 500, times: 1 });
    dispatch(getGameDataByGameSlug('neon-ronin', false));
    await waitFor(() => expect(openNotices()).toEqual(['serverMessage500']));
    expect(games()).toEqual([]);
  });

  it('keeps the interval of the reality checks while playing a demo', async () => {
    // Stands for a real game that has set the interval to 60,000; the demo started next must not
    // overwrite it.
    dispatch(setGameDataByGameSlug('moonlit-pack', { rcPeriod: 60_000 } as GameData));
    dispatch(getGameDataByGameSlug('neon-ronin', true));
    await waitFor(() => expect(games()).toContain('neon-ronin'));
    expect(state().profileLimits.realityCheck.period).toBe(60_000);
  });

  it('opens a game only in its currency, whatever else changes meanwhile', async () => {
    // Keeps the change of currency pending for 200 ms, so that the next update of the user arrives
    // in between.
    app.server.faults.add({ path: '/jsapi/user/set_currency/game', delay: 200, times: 1 });
    dispatch(playGame({ gid: 'neon-ronin', is_iframe_allowed: true, game_currency: 'GBP' }));
    // Changes the user but not the currency. A start that waited for just any update of the user
    // would open the game too early.
    dispatch(setUserUpdateData({ balance: 1 }));
    await waitFor(() => expect(currentUrl()).toBe('/game-iframe/neon-ronin'));
    expect(state().user.user).toMatchObject({ game_currency: 'GBP' });
  });

  it('opens the game that was pressed last, even while the first waits for its currency', async () => {
    app.server.faults.add({ path: '/jsapi/user/set_currency/game', delay: 200, times: 1 });
    dispatch(playGame({ gid: 'neon-ronin', is_iframe_allowed: true, game_currency: 'USD' }));
    dispatch(playGame({ gid: 'moonlit-pack', is_iframe_allowed: true }));
    // The test before left the currency at GBP, so USD shows that the delayed response has
    // arrived. Only then does the URL prove that the first game didn't replace the second.
    await waitFor(() => expect(state().user.user).toMatchObject({ game_currency: 'USD' }));
    expect(currentUrl()).toBe('/game-iframe/moonlit-pack');

    // The pressed game is already open as `gId2`. The query therefore keeps both games and loses
    // only `demo=1`, and `needRefresh` in the history state names the game to reload.
    history.push('/game-iframe/moonlit-pack?gId0=a&gId2=neon-ronin&demo=1');
    dispatch(playGame({ gid: 'neon-ronin' }));
    expect(history.location).toMatchObject({ search: '?gId0=a&gId2=neon-ronin', state: { needRefresh: 'neon-ronin' } });
  });
});

it('opens the game when a visitor presses it on its info page', () => {
  history.push('/game/neon-ronin');
  dispatch(playGame({ gid: 'neon-ronin' }));
  expect(currentUrl()).toBe('/game-iframe/neon-ronin');
});

// The first column only completes the test's title; the second is the stored SEO record, null if
// the game has no info page.
it.each([
  ['without', null],
  ['with', {} as GameSeoRecord],
])(
  'redirects a visitor from a game %s info page to the sign-in if there is no demo, and back afterwards',
  async (_, infoPage) => {
    dispatch(setGameSEODataAction('dragons-tithe', infoPage));
    await cookieManager.setValue(ECookiesNames.TUTOR_PASSED, 'true', 1);
    history.push('/game-iframe/dragons-tithe?gId0=dragons-tithe&demo=1');
    dispatch(getGameDataByGameSlug('dragons-tithe', true));
    await waitFor(() => expect(currentUrl()).toBe('/login'));
    // The remembered path lacks `demo=1`, so the visitor comes back to the real game, not to the
    // missing demo.
    expect(history.location.state).toEqual({ nextPathName: '/game-iframe/dragons-tithe?gId0=dragons-tithe' });
  },
);
