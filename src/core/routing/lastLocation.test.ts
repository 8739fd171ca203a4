/*
 * Checks which page, section and game exit are remembered as the player moves around. The first
 * test calls `checkAndSetLocation` directly, and its steps build on what the earlier ones stored.
 * The tests about games let a listener call it after each navigation of the shared history, so
 * that `returnFromGame` finds an exit for the current entry.
 */
import { returnFromGame } from './gameExit';
import { history } from './history';
import {
  checkAndSetLocation,
  forgetLastLocation,
  getCurrentSection,
  getLocationHistoryItem,
  getLocationHistoryUrl,
  getLocationSectionUrl,
} from './lastLocation';

/**
 * The last two services have no URL and must be passed over. The dot in `/sport.v2` shows that
 * URLs are compared as text: `/sportyv2` doesn't match.
 */
const services = { casino: { url: '/casino' }, sport: { url: '/sport.v2' }, livedealers: false, finance: {} };

it('stores the last page to return to, and its section', async () => {
  expect(await getLocationHistoryUrl()).toBe('/');
  expect(await getLocationSectionUrl(undefined, '/sport')).toBe('/sport');

  checkAndSetLocation('/ru/casino/top?x=1', services, ['en', 'ru'], { from: 'menu' });
  // None of these pages passes a path to open next, so the stored page stays. `/fr` isn't among
  // the languages given, but is still ignored as a prefix.
  for (const path of ['/ru/login', '/fr/login', '/language', '/game/book?demo=1']) {
    checkAndSetLocation(path, services, ['en', 'ru']);
  }

  expect(await getLocationHistoryItem()).toEqual({ url: '/casino/top?x=1', state: { from: 'menu' } });
  expect(await getLocationSectionUrl(undefined, '/sport')).toBe('/casino');
  expect(await getLocationSectionUrl('/games', '/sport')).toBe('/games');

  // A visitor has opened a game that requires a sign-in, and then the sign-in page from the menu.
  checkAndSetLocation('/registration', services, ['en', 'ru'], { nextPathName: '/game/book' });
  // Comes without a state, so it must not overwrite the game's path that the registration page has
  // just stored.
  checkAndSetLocation('/login', services, ['en', 'ru']);
  expect(await getLocationHistoryItem()).toEqual({ url: '/game/book', state: null });

  checkAndSetLocation('/contests/registration-race', services, ['en', 'ru']);
  expect(await getLocationHistoryUrl()).toBe('/contests/registration-race');
});

it.each([
  ['/casino', '/casino'],
  ['/casino/top', '/casino'],
  ['/casino?x=1', '/casino'],
  ['/casinos', null],
  ['/sport.v2/live', '/sport.v2'],
  ['/sportyv2', null],
  ['/', null],
])('finds the section of %s: %s', (path, url) => {
  expect(getCurrentSection(path, services)).toBe(url);
});

describe('Leaving a game', () => {
  const home = () => history.push('/casino/home');
  const visit = (...paths: string[]) => {
    for (const path of paths) history.push(path);
  };
  let stop: () => void;

  beforeAll(() => {
    stop = history.listen(({ location }) => checkAndSetLocation(location.pathname, services, ['en']));
  });
  afterAll(() => stop());

  // In the third case, with the home page at index 5, the game at 6 takes over exit 5 and marks it
  // as used by a game. The pages at 7 and 8 and the game at 9 copy it, so leaving goes back four
  // entries. A section page such as `/casino/top` starts a new exit instead.
  it.each([
    ['that it was opened from', ['/contests/ten', '/game-iframe/a'], '/contests/ten'],
    ['before the first of several games', ['/game-iframe/a', '/game-iframe/b'], '/casino/home'],
    [
      'before all pages that it has opened',
      ['/game-iframe/a', '/account', '/tournaments/x', '/game-iframe/a'],
      '/casino/home',
    ],
    [
      'of the lobby where the next game was opened',
      ['/game-iframe/a', '/account', '/casino/top', '/game-iframe/b'],
      '/casino/top',
    ],
    ['before the sign-in', ['/login', '/game-iframe/a'], '/casino/home'],
  ])('returns to the page %s', (_, paths, expected) => {
    home();
    visit(...paths);
    returnFromGame();
    expect(history.location.pathname).toBe(expected);
  });

  it('returns to the original entry, also after visiting a page from within the game', () => {
    home();
    const { key } = history.location;
    visit('/game-iframe/a', '/account');
    history.goBack();
    returnFromGame();
    expect(history.location.key).toBe(key);
  });

  it('returns to the lobby if the game was opened by a link', () => {
    home();
    const { index } = history;
    // Must follow `home()`, whose exit the game would otherwise take over. Without one, the lobby
    // replaces the game's entry, so the index grows by just one.
    forgetLastLocation();
    visit('/game-iframe/a');
    returnFromGame('/live-casino');
    expect(history.location.pathname).toBe('/live-casino');
    expect(history.index).toBe(index + 1);
  });
});
