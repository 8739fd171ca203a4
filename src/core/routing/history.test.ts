/*
 * Checks the in-memory history and `go`: how targets and their state are read, how the player's
 * language enters the paths, when a push or replacement adds no entry, and what opens outside the
 * app. Some tests create a history of their own. Those that call `go` work on the shared one,
 * whose entries and language stay for the tests after them.
 */
import { Linking } from 'react-native';
import { setApiUrl } from '@/core/global/apiUrl';
import { createAppHistory, go, HistoryWrapper, history } from './history';

it('accepts locations in all formats', () => {
  const history = createAppHistory({ path: '/casino?x=1' });
  expect(history.location).toMatchObject({ pathname: '/casino', search: '?x=1' });

  // The second format lacks the question mark, and the third has the query in its path. Going back
  // each time lets the next push start from `/casino` again.
  for (const location of ['/top?x=2', { pathname: '/top', search: 'x=2' }, { pathname: '/top?x=2' }]) {
    history.push(location, { nextPathName: '/' });
    expect(history.location).toMatchObject({ pathname: '/top', search: '?x=2', state: { nextPathName: '/' } });
    history.goBack();
    expect(history.location.pathname).toBe('/casino');
  }

  history.replace('/casino', { nextPathName: '/top' });
  // A target without a path keeps the current path and, as no state is passed, the state too.
  // Below, `{}` counts as a state and replaces it.
  history.replace({ search: 'x=3' });
  expect(history.location).toMatchObject({ pathname: '/casino', search: '?x=3', state: { nextPathName: '/top' } });
  history.replace({ search: '' }, {});
  expect(history.location).toMatchObject({ pathname: '/casino', search: '', state: {} });
});

// `go` trims blanks, including the no-break space, and opens `/` for an empty text. The language
// goes into the path alone, so `/en/casino` inside the query stays as it is.
it.each([
  ['/casino?x=1#top', '/de/casino?x=1#top'],
  ['/?back=/en/casino', '/de?back=/en/casino'],
  ['/DE/casino/', '/de/casino'],
  ['/en/casino', '/de/casino'],
  ['', '/de'],
  [' /casino\u00a0', '/de/casino'],
])("moves to %s in the player's language: %s", (to, location) => {
  history.setLanguage({ lang: 'de', rootLang: 'en', langSettings: [{ slug: 'en' }, { slug: 'de' }] });
  go('/start');
  go(to, { state: { from: 'lobby' } });
  expect(history.createHref(history.location)).toBe(location);
  expect(history.location.state).toEqual({ from: 'lobby' });

  go('/account', { replace: true });
  history.replace({ search: 'tab=1' });
  expect(history.createHref(history.location)).toBe('/de/account?tab=1');
  history.goBack();
  expect(history.location.pathname).toBe('/de/start');
});

it('needs one step back after a double tap', () => {
  const history = createAppHistory({ path: '/casino' });
  history.push('/top?x=1');
  history.push('/top?x=1', { from: 'second' });
  expect(history.location.state).toEqual({ from: 'second' });
  // As the app's start does, which must not forget the page to open after the sign-in.
  history.push('/top?x=1');
  expect(history.location.state).toEqual({ from: 'second' });
  history.goBack();
  expect(history.location.pathname).toBe('/casino');
});

it('goes back when it replaces an entry with the previous one, so that it is not in the history twice', () => {
  const history = createAppHistory({ path: '/' });
  history.push('/casino');
  const { key } = history.location;
  history.push('/game/closed');
  history.replace('/casino');
  expect(history.location.key).toBe(key);

  history.push('/login');
  history.setLanguage({ lang: 'de', rootLang: 'en', langSettings: [{ slug: 'en' }, { slug: 'de' }] });
  // The stored `/casino` equals the target once both have the prefix `/de`. So the history goes
  // back, and then rewrites that entry to `/de/casino`.
  history.replace('/casino');
  expect(history.location.pathname).toBe('/de/casino');
  history.goBack();
  expect(history.location.pathname).toBe('/');
});

it('groups the console output by path, without the query', () => {
  const group = jest.spyOn(console, 'group').mockImplementation();
  const { instance } = new HistoryWrapper(createAppHistory({ path: '/' }));
  instance.push('/login?code=secret');
  instance.push('/login?code=secret');
  instance.push('/casino');

  // The first group comes from the constructor. The second push of the sign-in page leaves the
  // path unchanged, so it opens no group.
  expect(group.mock.calls.flat()).toEqual(['[] => [/]', '[/] => [/login]', '[/login] => [/casino]']);
});

it('opens full URLs: pages of the server in the app, other websites and documents outside', () => {
  setApiUrl('https://casino.example');
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  go('https://casino.example/promotions?tab=1');
  // The shared history may still have the language of an earlier test, which puts a prefix before
  // the path.
  expect(history.location).toMatchObject({ pathname: expect.stringContaining('/promotions'), search: '?tab=1' });
  expect(openURL).not.toHaveBeenCalled();

  go(' https://help.example/faq');
  expect(openURL).toHaveBeenLastCalledWith('https://help.example/faq');
  go('/media/terms.pdf');
  expect(openURL).toHaveBeenLastCalledWith('https://casino.example/media/terms.pdf');
  expect(history.location.pathname).toContain('/promotions');
});
