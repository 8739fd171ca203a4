import { history } from './history';
import {
  checkAndSetLocation,
  getCurrentSection,
  getLocationHistoryItem,
  getLocationHistoryUrl,
  getLocationSectionUrl,
  returnToLastLocation,
} from './lastLocation';

const services = { casino: { url: '/casino' }, sport: { url: '/sport.v2' }, livedealers: false, finance: {} };

it('remembers the last place worth returning to, and its section', async () => {
  expect(await getLocationHistoryUrl()).toBe('/');
  expect(await getLocationSectionUrl(undefined, '/sport')).toBe('/sport');

  checkAndSetLocation('/ru/casino/top?x=1', services, ['en', 'ru'], { from: 'menu' });
  for (const path of ['/ru/login', '/language', '/game/book?demo=1']) checkAndSetLocation(path, services, ['en', 'ru']);

  expect(await getLocationHistoryItem()).toEqual({ url: '/casino/top?x=1', state: { from: 'menu' } });
  expect(await getLocationSectionUrl(undefined, '/sport')).toBe('/casino');
  expect(await getLocationSectionUrl('/games', '/sport')).toBe('/games');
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

it('leads back to the last place itself, or to its path once games have taken its place', () => {
  const visit = (path: string) => {
    history.push(path);
    checkAndSetLocation(path, services, ['en']);
    return history.location.key;
  };
  const lobby = visit('/casino');
  visit('/game-iframe/a');
  returnToLastLocation();
  expect(history.location.key).toBe(lobby);

  visit('/contests/ten');
  history.goBack();
  for (const game of ['a', 'b', 'c']) visit(`/game-iframe/${game}`);
  returnToLastLocation();
  expect(history.location.pathname).toBe('/contests/ten');
});
